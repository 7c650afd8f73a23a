import isAlike from 'fast-deep-equal'

import { formatTime } from '@/core/time/dates'
import { atClockTime } from '@/core/time/wallTime'
import { withNewer } from '@/ui/form/useNewerValues'
import type { Renewal } from '@/ui/form/useNewerValues'
import type { EditedValues } from '../types'

const DOSE = ['dosage', 'dosageUnit'] as const
const PLAN = [
  'frequency',
  'howOften',
  'unlistedInterval',
  'cyclicSubtype',
  'chosenDays',
  'daysInACycle',
  'daysOn',
  'daysOff',
  'dailyNumberOfTimes',
  'dailyNumberOfTimesManual',
  'times',
  'numberOfCycles',
] as const
const LAST_DAY = ['endDate', 'numberOfDays'] as const

/** Whether the medication is to be taken on other days or at other times, whenever it ends. */
export const isPlanChanged = (values: EditedValues, before: EditedValues) =>
  PLAN.some((field) => !isAlike(values[field], before[field]))

const zonesOf = ({ timetable: { stored, shown } }: EditedValues) => [
  stored.timezone,
  shown.timezone,
]

const withoutZone = ({ timetable: { stored } }: EditedValues) => ({
  ...stored,
  timezone: undefined,
})

/** Whether the medication is as it was, and only the user or its doses have gone to another zone. */
const hasOnlyTravelled = ({ opened, newer }: Renewal<EditedValues>) =>
  !isAlike(zonesOf(opened), zonesOf(newer)) && isAlike(withoutZone(opened), withoutZone(newer))

/**
 * An edited plan is kept as a whole when another phone has changed the medication. One that was put off
 * or stopped there meanwhile stays so. After a flight all that was left alone shows the doses on the new
 * clocks, each time for itself.
 */
export function withNewerMedication(
  typed: EditedValues,
  renewal: Renewal<EditedValues>,
): EditedValues {
  if (!hasOnlyTravelled(renewal)) return withNewer(typed, renewal, [DOSE, PLAN, LAST_DAY])
  const { opened, newer } = renewal
  const times = typed.times.map(
    (time) =>
      newer.times[opened.times.indexOf(time)] ?? atClockTime(newer.times[0], formatTime(time)),
  )
  return { ...withNewer(typed, renewal, [DOSE]), times }
}
