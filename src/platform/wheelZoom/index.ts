import type { ListenToWheelZoom } from './types'

/** A phone has no wheel. */
export const listenToWheelZoom: ListenToWheelZoom = () => undefined
