import { object, string } from 'yup'

import type { SleepDraft } from '../../log/drafts'
import type { SleepData } from '../../log/types'
import { calculateDuration } from './night'

export type SleepValues = Omit<SleepDraft, 'mood'>

const errors = 'app.logs.logSleep.errors'
const LONGEST_SLEEP_MINUTES = 24 * 60

export const sleepValidationSchema = object({
  sleepStart: string().required(`${errors}.sleepStartRequired`),
  sleepEnd: string().required(`${errors}.sleepEndRequired`),
  startTime: string().required(`${errors}.startTimeRequired`),
  wakeUpTime: string().required(`${errors}.wakeUpTimeRequired`),
})

/** Why a night cannot be logged, in words for the user; nothing when it can. */
export function findRefusal({ bedTime, wakeupTime }: SleepData) {
  const minutes = calculateDuration(bedTime, wakeupTime)
  if (minutes > LONGEST_SLEEP_MINUTES) {
    return "Sorry, you can't log more than 24 hours of sleep at a time."
  }
  return minutes < 0 ? "Sorry, you can't log negative amount of sleep hours." : undefined
}
