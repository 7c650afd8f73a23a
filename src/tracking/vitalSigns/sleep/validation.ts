import { object, string } from 'yup'

import type { WallTime } from '@/core/time/wallTime'
import type { TranslationKey } from '@/i18n/types'
import type { SleepData } from '../../log/types'
import { calculateDuration } from './night'

/** The days (`sleepStart`, `sleepEnd`) and the times of day are picked apart. */
export type SleepValues = {
  sleepStart: WallTime
  startTime: WallTime
  sleepEnd: WallTime
  wakeUpTime: WallTime
}

const errors = 'app.logs.logSleep.errors'
const LONGEST_SLEEP_MINUTES = 24 * 60

export const sleepValidationSchema = object({
  sleepStart: string().required(`${errors}.sleepStartRequired`),
  sleepEnd: string().required(`${errors}.sleepEndRequired`),
  startTime: string().required(`${errors}.startTimeRequired`),
  wakeUpTime: string().required(`${errors}.wakeUpTimeRequired`),
})

/** Why a night cannot be logged; nothing when it can. */
export function findRefusal({ bedTime, wakeupTime }: SleepData): TranslationKey | undefined {
  const minutes = calculateDuration(bedTime, wakeupTime)
  if (minutes > LONGEST_SLEEP_MINUTES) return `${errors}.tooLong`
  return minutes < 0 ? `${errors}.negative` : undefined
}
