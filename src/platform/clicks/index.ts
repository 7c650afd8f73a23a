import type { GuardClicks } from './types'

/** A phone knows touches only. */
export const guardClicks: GuardClicks = () => {}
