import { configureStore, Tuple } from '@reduxjs/toolkit'
import createSagaMiddleware from 'redux-saga'

import { isDevelopment } from '@/core/config/environment'
import { crashReporting } from '@/platform/crashReporting'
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
    // An inspector would see passwords, tokens and health data.
    devTools: isDevelopment,
    middleware: () => new Tuple(effectMiddleware),
  })
  effectMiddleware.run(rootSaga)
  return store
}
