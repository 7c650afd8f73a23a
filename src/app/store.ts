import { createStore } from './createStore'

export const store = createStore()
