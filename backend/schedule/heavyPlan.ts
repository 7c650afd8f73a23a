/*
 * Builds a large care plan out of a few sample kinds of medication, dealt out in turn over the
 * first entries of the catalogue. The bodies go to planWithPast, which adds them and logs their
 * past doses. Dates are counted from the day of the start, so the plan keeps its shape whatever
 * that day is.
 */
import type { Start } from '@backend/core/state'
import { catalogue } from '@backend/medicationSetup/catalogue'
import type { MedicationBody } from './medications'
import { calendarOf, planWithPast, visitsFrom } from './pastPlan'

/**
 * The past has to reach back as far as the other dates do: as-needed doses go back to day -346 and
 * the weekly visits run from day -364 to day 49.
 */
const DAYS = 365
const MEDICATIONS = 60

const countTo = (length: number) => Array.from({ length }, (_, place) => place)

function kindsOf(start: Start): (Partial<MedicationBody> & Pick<MedicationBody, 'frequency'>)[] {
  const { day } = calendarOf(start)
  return [
    { frequency: 'DAILY', schedule: { times: ['08:00'] }, howToTake: 'BEFORE_FOOD' },
    { frequency: 'DAILY', schedule: { times: ['08:00', '20:00'] }, howToTake: 'WITH_FOOD' },
    { frequency: 'DAILY', schedule: { times: ['07:00', '14:00', '22:00'] } },
    { frequency: 'INTERVAL_DAYS', schedule: { days: [2], times: ['12:00'] } },
    { frequency: 'INTERVAL_MONTHS', schedule: { months: 1, times: ['11:00'] } },
    { frequency: 'SPECIFIC_DAYS', schedule: { days: [0, 2, 4], times: ['18:00'] } },
    {
      frequency: 'CYCLIC',
      schedule: { days: countTo(14), times: ['09:00', '21:00'] },
      recurringSchedule: { lengthDays: 21, numberOfCycles: 20 },
      notes: 'Swallow whole with water, within 30 minutes of a meal.',
    },
    {
      frequency: 'CYCLIC',
      schedule: { days: [0, 7, 14], times: ['10:00'] },
      recurringSchedule: { lengthDays: 28 },
    },
    { frequency: 'AS_NEEDED' },
    { frequency: 'DAILY', schedule: { times: ['09:00', '17:00'] }, endDate: day(-90) },
  ]
}

function medicationsOf(start: Start): MedicationBody[] {
  const kinds = kindsOf(start)
  // The kind is spread last, so its howToTake replaces the default. With ten kinds, places 0, 10
  // and 20 share one, while the start days run from -365 to -359.
  return catalogue.slice(0, MEDICATIONS).map(({ name, externalId }, place) => ({
    name,
    snomedId: externalId,
    dosage: String(5 * (place + 1)),
    dosageUnit: 'mg',
    howToTake: 'NOT_APPLICABLE',
    startDate: calendarOf(start).day((place % 7) - DAYS),
    timezone: start.zone,
    ...kinds[place % kinds.length],
  }))
}

/** A year of every kind of medication, and of a blood test each week. */
export const heavyPlan = (start: Start) =>
  planWithPast(start, {
    days: DAYS,
    medications: medicationsOf(start),
    neededOn: countTo(70).map((place) => -1 - 5 * place),
    appointments: countTo(60).map((week) => visitsFrom(start)('BLOOD_TES', 7 * (week - 52), 15)),
  })
