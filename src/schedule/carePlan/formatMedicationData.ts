import { addDays, formatCalendarDate, formatTime } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { BaseFrequencies } from './frequencies'
import { howOften } from './intervals'
import type { Count, MedicationData } from './types'

// The wizard keeps the fields of a cycle that was chosen and then dropped.
const isRunOfDays = ({ frequency, cyclicSubtype }: MedicationData) =>
  frequency === 'CYCLIC' && !!cyclicSubtype && cyclicSubtype !== 'CUSTOM_CYCLE_DAYS'

function intervalOf(form: MedicationData) {
  if (form.frequency !== 'INTERVAL_DAYS') return undefined
  return howOften.find(({ id }) => id === form.howOften) ?? form.unlistedInterval
}

/** A form may still hold the days of another frequency that was tried. */
function daysOf(form: MedicationData): Count[] {
  if (isRunOfDays(form)) return Array.from({ length: Number(form.daysOn) }, (_, day) => day)
  if (form.frequency === 'CYCLIC' || form.frequency === 'SPECIFIC_DAYS')
    return Object.keys(form.chosenDays ?? {})
  const lengthInDays = intervalOf(form)?.lengthInDays
  return lengthInDays ? [lengthInDays] : []
}

const clockTimeOf = (time: DateLike) =>
  typeof time === 'string' && /^\d\d:\d\d$/.test(time) ? time : formatTime(time)

const scheduleOf = (form: MedicationData) => ({
  days: daysOf(form),
  times: (form.times ?? []).map(clockTimeOf),
  months: intervalOf(form)?.lengthInMonths,
})

export const cycleLengthOf = (form: MedicationData) =>
  isRunOfDays(form) ? Number(form.daysOn) + Number(form.daysOff) : form.daysInACycle

const recurringScheduleOf = (form: MedicationData) => ({
  lengthDays: cycleLengthOf(form),
  numberOfCycles: form.numberOfCycles || null,
})

/** A daily or cyclic medication ends by its number of days or cycles, or by being stopped. */
export function endDateOf({
  startDate,
  endDate,
  frequency,
  numberOfDays,
  completeMedication,
}: MedicationData) {
  const endsByCount = frequency === 'CYCLIC' || frequency === 'DAILY'
  if (endDate && (completeMedication || !endsByCount)) return formatCalendarDate(endDate)
  const days = Number(numberOfDays)
  return startDate && days > 0 ? addDays(startDate, Math.max(days - 1, 0)) : undefined
}

const planOf = (form: MedicationData) => ({
  frequency: intervalOf(form)?.lengthInMonths ? BaseFrequencies.EVERY_X_MONTHS : form.frequency,
  schedule: form.frequency === 'AS_NEEDED' ? undefined : scheduleOf(form),
  recurringSchedule: form.frequency === 'CYCLIC' ? recurringScheduleOf(form) : undefined,
})

type Plan = NonNullable<MedicationData['untouchedPlan']>

const asItCame = ({ frequency, schedule, recurringSchedule }: Plan): ReturnType<typeof planOf> => ({
  frequency,
  schedule: schedule && {
    ...schedule,
    times: schedule.times.map((time) => time.slice(0, 'HH:mm'.length)),
    months: schedule.months,
  },
  recurringSchedule: recurringSchedule && {
    lengthDays: recurringSchedule.lengthDays,
    numberOfCycles: recurringSchedule.numberOfCycles,
  },
})

/** The body that saves a medication. */
export const formatMedicationData = (form: MedicationData) => ({
  name: form.name,
  dosage: form.dosage,
  dosageUnit: form.dosageUnit,
  snomedId: form.externalId,
  notes: form.notes || '',
  howToTake: form.howToTake,
  logged: form.logged,
  loggedToday: form.loggedToday,
  startDate: form.startDate ? formatCalendarDate(form.startDate) : undefined,
  endDate: endDateOf(form),
  timezone: form.timezone,
  ...(form.untouchedPlan ? asItCame(form.untouchedPlan) : planOf(form)),
})
