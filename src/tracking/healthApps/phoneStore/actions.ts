import { createAction } from '@reduxjs/toolkit'

/** `onEnd` is called however it ends, once the permission state tells the outcome. */
export const connectHealthStore = createAction<{ onEnd: () => void }>('CONNECT_HEALTH_STORE')
/** Shows the general error text, as every failure does. */
export const connectHealthStoreFailed = createAction('CONNECT_HEALTH_STORE_FAILED')
export const disconnectHealthStore = createAction('DISCONNECT_HEALTH_STORE')
