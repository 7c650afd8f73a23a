import type { Figure } from '@/tracking/log/types'
import { getSleepQualityRate } from '@/tracking/vitalSigns/sleep/quality'

/** A night that was not rated gets no word in a report: "Bad" would be read as the user's. */
export const reportedSleepQuality = (feeling?: Figure | null) =>
  getSleepQualityRate(feeling ?? undefined)
