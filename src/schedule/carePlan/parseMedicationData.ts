import { formatCalendarDate } from '@/core/time/dates'
import { initialState } from '../initialState'
import { indexesOf } from '../medicationSetup/chosenDays'
import { recogniseCycle } from './cycleKinds'
import { howOften } from './intervals'
import type { Interval } from './intervals'
import type { MedicationFormValues, MedicationRecord } from './types'

type Values = Partial<MedicationFormValues>

/** Reminders lie on no day of their own. On this one, no clocks skip any time. */
const SOME_DAY = '2000-01-12'

function intervalValues(interval: Interval): Values {
  const choice = howOften.find(
    ({ lengthInDays, lengthInMonths }) =>
      lengthInDays === interval.lengthInDays && lengthInMonths === interval.lengthInMonths,
  )
  const values = choice ? { howOften: choice.id } : { unlistedInterval: interval }
  return { frequency: 'INTERVAL_DAYS', ...values }
}

/** The backend may know of no first day. */
const firstDayOf = ({ startDate, dateCreated }: MedicationRecord) =>
  startDate || formatCalendarDate(dateCreated || initialState.medication.startDate)

function scheduleValues({ schedule, recurringSchedule, frequency }: MedicationRecord): Values {
  if (!schedule) return {}
  const chosenDays = Object.fromEntries(schedule.days.map((day) => [day, true]))
  const isCycle = frequency === 'CYCLIC' && schedule.days.length > 0
  return {
    chosenDays,
    times: schedule.times.map((time) => `${SOME_DAY}T${time}`),
    timeFields: schedule.times.length,
    ...(recurringSchedule && {
      daysInACycle: recurringSchedule.lengthDays,
      numberOfCycles: recurringSchedule.numberOfCycles,
      cycles: recurringSchedule.cycles,
    }),
    ...(isCycle && recogniseCycle(indexesOf(chosenDays), Number(recurringSchedule?.lengthDays))),
    ...(frequency === 'INTERVAL_DAYS' && intervalValues({ lengthInDays: schedule.days[0] })),
    ...(frequency === 'INTERVAL_MONTHS' && intervalValues({ lengthInMonths: schedule.months })),
  }
}

/** The values with which the forms show a medication of the backend's. */
export function parseMedicationData(record: MedicationRecord): MedicationFormValues {
  const { endDate } = record
  const startDate = firstDayOf(record)
  return {
    ...initialState.medication,
    name: record.name,
    externalId: record.externalId,
    startDate,
    endDate: endDate ? formatCalendarDate(endDate) : null,
    medicationId: record.medicationId,
    dosage: record.dosage,
    dosageUnit: record.dosageUnit,
    howToTake: record.howToTake,
    frequency: record.frequency,
    notes: record.notes,
    logged: record.logged,
    loggedToday: record.loggedToday,
    timezone: record.timezone,
    ...scheduleValues(record),
  }
}
