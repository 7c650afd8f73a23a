import { strict as assert } from 'node:assert'

import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import { journey } from '@e2e/support/journey'
import { seedLogs } from '@e2e/tracking/storedLogs'
import { Reports } from './pages/Reports'

const RED = 'rgb(168, 22, 16)'
const PLUM = 'rgb(218, 153, 194)'

const night = (bed: string, waking: string, wakeupFeeling: number) => ({
  bedTime: new Date(`2026-06-${bed}-04:00`).toISOString(),
  wakeupTime: new Date(`2026-06-${waking}-04:00`).toISOString(),
  wakeupFeeling,
})

async function liveTwoWeeks(control: Control) {
  await seedLogs(
    control,
    ['NAUSEA', '2026-06-02T23:59', { grade: 4 }],
    ['FEELING', '2026-06-11T12:00', { value: '0.80' }],
    ['FEELING', '2026-06-13T00:30', { value: '0.57' }],
    ['FEELING', '2026-06-15T23:45', { value: '0.40' }],
    ['HEADACHE', '2026-06-12T23:30', { grade: 1 }],
    ['NAUSEA', '2026-06-13T00:45', { grade: 3 }],
    ['NAUSEA', '2026-06-13T18:30', { grade: 1 }],
    ['TEMPERATURE', '2026-06-13T08:00', { value: '38.5', unit: 'celsius' }],
    ['TEMPERATURE', '2026-06-13T20:00', { value: '97.7', unit: 'fahrenheit' }],
    ['TEMPERATURE', '2026-06-14T08:00', { value: 98.6, unit: 'fahrenheit' }],
    ['WEIGHT', '2026-06-13T07:00', { value: '161', unit: 'pounds' }],
    ['WEIGHT', '2026-06-15T07:00', { value: '70', unit: 'kilograms' }],
    ['WAKEUP_FEELING', '2026-06-13T06:35', night('12T22:50', '13T06:35', 0.25)],
    ['WAKEUP_FEELING', '2026-06-14T06:00', night('13T23:00', '14T06:00', 1)],
    ['BLOOD_PRESSURE', '2026-06-13T01:05', { systolic: '140', diastolic: '80' }],
    ['BLOOD_PRESSURE', '2026-06-14T09:00', { systolic: '96', diastolic: '70' }],
    ['WALKING', '2026-06-10T11:00', { durationMins: '30.4' }],
    ['WALKING', '2026-06-13T11:00', { durationMins: '20' }],
    ['STEPS_APPLE_HEALTH', '2026-06-13T23:59', { value: 4000 }],
    ['STEPS_FITBIT', '2026-06-13T23:59', { value: 5234 }],
    ['STEPS_MANUAL_ADDITION', '2026-06-13T00:00', { value: '1000' }],
    ['STEPS_APPLE_HEALTH', '2026-06-14T23:59', { value: 2000 }],
    ['STEPS_GOOGLE_FIT', '2026-06-14T23:59', { value: 1500 }],
    ['NAUSEA', '2026-06-17T09:00', { grade: 2 }],
  )
  const plan = carePlan(control)
  const schedule = { times: ['08:00', '21:00'] }
  await plan.addMedication({ name: 'Letrozole', startDate: '2026-06-12', schedule })
  const [first, second, skipped, late] = await plan.doses('2026-06-12', '2026-06-13')
  for (const dose of [first, second, late]) await plan.logDose(dose)
  await plan.logDose(skipped, { logType: 'SKIPPED' })
  await plan.addAppointment({ startDate: '2026-06-14T01:15:00.000Z' })
}

journey(
  'two weeks in New York are summed up on the right days, and the red day opens its report',
  async ({ page }) => {
    const reports = await new Reports(page).open()
    await page.getByTestId('Nausea-grade_3-3').waitFor()
    await reports.reads(
      reports.cards(),
      'Nausea Grade 3 max. 3 times Headache Grade 1 max. 1 time',
      'high severity symptoms. These are the days you logged any symptoms',
      'Average temperature 37.3',
      'Average weight 71.5 kg',
      'Steps 4867 avg. Walking 50 min total, 2 times',
      'Number of logs 2 Average score Good Average duration 7h 23min',
      'Medication adherence 27% Taken medication logs 3/11',
      'Skipped medication logs 1/11 Not logged medications 7/11',
    )
    await page.getByTestId('bloodPressureAvg-75/118').waitFor()
    assert.deepEqual(await reports.daysFilledWith(RED), [13])
    assert.deepEqual(await reports.daysFilledWith(PLUM), [10, 12, 14])

    await reports.openDay('2026-06-13', '13 June 2026')
    await reports.reads(
      reports.dailyReport(),
      'Your average feeling of coping 57%',
      'Logged symptoms 18:30 Nausea Grade 1 00:45 Nausea Grade 3',
      'Logged temperature 08:00 38.5 °C 20:00 36.5 °C',
      'Logged weight 07:00 73.0 kg',
      'Logged medications Letrozole 1 / 2 doses 10 mg',
      'Logged activities Walking 20 mins Steps (Fitbit) 5,230 Steps (Apple Health) 4,000 Steps 1,000',
      'Logged appointments 21:15 Scan',
      'Logged sleep 06:35 7h 45min Bad',
      'Logged blood pressure 13 Jun 2026 01:05 140/80',
    )
    await page.getByTestId('symptom-Nausea-3-#D93912').waitFor()
    await page.getByTestId('symptom-Nausea-1-#A20067').waitFor()
    await page.getByTestId('temperature-38.5-#D93912').waitFor()
    await page.getByTestId('temperature-97.7-#A20067').waitFor()

    await reports.press('Back to Reports')
    await reports.openDay('2026-06-12', '12 June 2026')
    await reports.reads(
      reports.dailyReport(),
      '23:30 Headache Grade 1 Logged medications Letrozole 2 / 2 doses 10 mg Logged feeling',
      'No feeling was logged on 12 Jun 2026',
    )
  },
  {
    signedInAs: 'empty',
    zone: 'America/New_York',
    startsAt: '2026-06-17T10:00-04:00',
    prepare: liveTwoWeeks,
  },
)
