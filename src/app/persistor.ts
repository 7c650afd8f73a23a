import { createPersistor } from '@/core/storedState/persistor'
import { store } from './store'
import { storedSlices } from './storedSlices'

export const persistor = createPersistor(store, storedSlices)
