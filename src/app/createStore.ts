import { Tuple, configureStore } from '@reduxjs/toolkit'
import createSagaMiddleware from 'redux-saga'

import { crashReporting } from '../platform/crashReporting'
import { rootReducer } from './rootReducer'
import { rootSaga } from './rootSaga'

/** A store whose effect routines are running. */
export function createStore() {
  const effectMiddleware = createSagaMiddleware({
    onError: (error) => crashReporting.captureException(error, { level: 'error' }),
  })
  // Actions carry callbacks and whole responses, so the toolkit's own checks stay out.
  const store = configureStore({
    reducer: rootReducer,
    middleware: () => new Tuple(effectMiddleware),
  })
  effectMiddleware.run(rootSaga)
  return store
}
