import type { Start } from '@backend/core/state'
import type { MedicationBody } from './medications'
import { calendarOf, planWithPast, visitsFrom } from './pastPlan'

const DAYS_OF_HISTORY = 110

function medicationsOf(start: Start): MedicationBody[] {
  const { day } = calendarOf(start)
  const usual = {
    dosageUnit: 'mg',
    frequency: 'DAILY',
    startDate: day(-DAYS_OF_HISTORY),
    timezone: start.zone,
  } as const
  return [
    {
      ...usual,
      name: 'Omeprazole',
      dosage: '20',
      howToTake: 'BEFORE_FOOD',
      schedule: { times: ['08:00'] },
    },
    {
      ...usual,
      name: 'Colecalciferol',
      dosage: '20',
      dosageUnit: 'micrograms',
      howToTake: 'WITH_FOOD',
      schedule: { times: ['08:00'] },
    },
    {
      ...usual,
      name: 'Capecitabine',
      dosage: '1500',
      howToTake: 'AFTER_FOOD',
      notes: 'Swallow whole with water, within 30 minutes of a meal.',
      frequency: 'CYCLIC',
      startDate: day(-68),
      schedule: {
        days: Array.from({ length: 14 }, (_, place) => place),
        times: ['09:00', '21:00'],
      },
      recurringSchedule: { lengthDays: 21, numberOfCycles: 8 },
      careplan: { careplanId: 'careplan-1', type: 'CHEMOTHERAPY' },
    },
    {
      ...usual,
      name: 'Ondansetron',
      dosage: '8',
      howToTake: 'NOT_APPLICABLE',
      frequency: 'AS_NEEDED',
      startDate: day(-68),
    },
    {
      ...usual,
      name: 'Amoxicillin',
      dosage: '500',
      howToTake: 'NOT_APPLICABLE',
      startDate: day(-40),
      endDate: day(-34),
      schedule: { times: ['07:00', '15:00', '22:00'] },
    },
  ]
}

function appointmentsOf(start: Start) {
  const visit = visitsFrom(start)
  return [
    visit('SCAN', -75, 11),
    visit('ONCOLOGIST_APPOINTMENT', -28, 14, { contact: 'Dr Anand' }),
    visit('BLOOD_TES', -7, 10),
    visit('BLOOD_TES', 0, 15, { notes: 'Bring the treatment diary.' }),
    visit('NURSE_APPOINTMENT', 2, 11, { contact: 'Grace Whitlock' }),
    visit('ONCOLOGIST_APPOINTMENT', 14, 14, {
      contact: 'Dr Anand',
      notes: 'Ask about the sore hands.',
    }),
  ]
}

/** Months of chemotherapy. */
export const demoPlan = (start: Start) =>
  planWithPast(start, {
    days: DAYS_OF_HISTORY,
    medications: medicationsOf(start),
    neededOn: [-66, -65, -45, -24, -23, -3],
    appointments: appointmentsOf(start),
  })
