import { addDays } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import { dayOfLog } from '@/core/time/logTime'
import { dayIn } from '@/core/time/zones'
import type { SymptomRecord } from './drafts'

/** Symptoms that do not change from one day to the next. */
const symptomModalBlacklist = ['HAIR_LOSS']

type Facts = {
  symptom: SymptomRecord | null
  accountCreated: Instant | null
  /** Empty when it has never been shown. */
  lastShown: Instant
  /** The user's zone. A log's day is that of the phone's own calendar. */
  zone: string
  now: Date
}

const isGraded = (grade?: number) => Number.isInteger(grade) && Number(grade) > 0

/** Whether to ask, once a day, how the symptom that was logged yesterday is now. */
export function isCheckInDue({ symptom, accountCreated, lastShown, zone, now }: Facts) {
  if (!symptom?.date || !accountCreated) return false
  const isBeforeToday = (moment: Instant) => dayIn(zone, moment) < dayIn(zone, now)
  return (
    isBeforeToday(accountCreated) &&
    (!lastShown || isBeforeToday(lastShown)) &&
    !symptomModalBlacklist.includes(symptom.identifier ?? '') &&
    dayOfLog(symptom.date) === addDays(now, -1) &&
    (isGraded(symptom.grade) || isGraded(symptom.value))
  )
}
