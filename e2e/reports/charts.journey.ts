import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

import { journey } from '@e2e/support/journey'
import { seedLogs } from '@e2e/tracking/storedLogs'
import type { Seed } from '@e2e/tracking/storedLogs'
import { Chart } from './pages/Chart'
import { Reports } from './pages/Reports'

const CHARTS = ['Your wellbeing', 'Temperature', 'Weight', 'Blood Pressure']

const onASmallPhoneInLargeText = {
  signedInAs: 'empty',
  viewport: { width: 320, height: 568 },
  settings: { TEXT_SCALE: '1.5' },
} as const

const oneOfEach = (time: string, swing = 0): Seed[] => [
  ['FEELING', time, { value: 0.5 + swing / 2 }],
  ['TEMPERATURE', time, { value: 37 + swing * 2 }],
  ['WEIGHT', time, { value: 70 + swing * 4 }],
  ['BLOOD_PRESSURE', time, { systolic: 120 + swing * 40, diastolic: 80 + swing * 25 }],
  ['NAUSEA', time, { grade: swing > 0 ? 4 : 1 }],
]

async function assertAllReadable(page: Page) {
  for (const name of CHARTS) await new Chart(page, name).assertReadable()
}

function assertNear(measured: number[], expected: number[], tolerance: number) {
  const isNear = expected.every((value, index) => Math.abs(measured[index] - value) <= tolerance)
  assert.ok(isNear, `drawn at ${measured} in place of ${expected}`)
}

journey(
  'charts appear with the first log, and stay readable when all values are equal',
  async ({ page }) => {
    const reports = await new Reports(page).open()
    await reports.shows(/^Nothing is logged for these days yet/)
    for (const name of CHARTS) assert.equal(await new Chart(page, name).picture.count(), 0)

    await reports.pick(reports.firstDay(), '2026-06-02')
    await page.getByTestId('avgWeight-70.0 kg').waitFor()
    await assertAllReadable(page)
    const weight = new Chart(page, 'Weight')
    assert.deepEqual(await weight.days(), ['2 Jun'])

    await reports.pick(reports.firstDay(), '2026-05-30')
    await weight.picture.getByText('May').first().waitFor()
    await assertAllReadable(page)

    await weight.turnWheel(-600)
    assert.deepEqual(await weight.days(), ['30 May', '31 May', '1 Jun', '2 Jun'])
  },
  {
    ...onASmallPhoneInLargeText,
    prepare: (control) =>
      seedLogs(control, ...oneOfEach('2026-06-02T00:30'), ...oneOfEach('2026-05-30T00:30')),
  },
)

const aYearOfLogs = Array.from({ length: 365 }, (_, day) => {
  const time = new Date(Date.UTC(2025, 5, 18 + day, 8)).toISOString().slice(0, 16)
  return oneOfEach(time, (day % 3) - 1)
}).flat()

journey(
  'a year of logs is drawn where its values say, and can be zoomed and panned',
  async ({ page }) => {
    const reports = await new Reports(page).open()
    await reports.pick(reports.firstDay(), '2025-06-18')
    const temperature = new Chart(page, 'Temperature')
    await temperature.picture.getByText('Aug').waitFor()
    await assertAllReadable(page)

    assertNear(await temperature.reach('band', ['35°C', '39°C']), [36, 37.7], 0.05)
    assertNear(await temperature.reach('primary_purple', ['35°C', '39°C']), [37, 37], 0.05)
    assertNear(await temperature.reach('accent_redAlert', ['35°C', '39°C']), [35, 39], 0.05)
    const pressure = new Chart(page, 'Blood Pressure')
    assertNear(await pressure.reach('band', ['80', '120']), [60, 140], 1.5)
    assertNear(await pressure.reach('accent_redAlert', ['80', '120']), [55, 160], 1.5)
    const wellbeing = new Chart(page, 'Your wellbeing')
    assertNear(await wellbeing.reach('primary_purple', ['0%', '100%']), [0, 100], 1.5)

    const year = await temperature.days()
    await temperature.turnWheel(-40, false)
    assert.deepEqual(await temperature.days(), year)

    await temperature.turnWheel(-1200)
    const firstInView = async () => Date.parse(`${(await temperature.days())[0]} 2025`)
    const zoomedIn = await firstInView()
    assert.ok(zoomedIn > Date.parse('1 Nov 2025'), 'the days under the pointer are in view')
    await temperature.drag(140)
    assert.ok((await firstInView()) < zoomedIn, 'a drag to the right brings earlier days')
    await temperature.assertReadable()

    await temperature.turnWheel(2000)
    assert.deepEqual(await temperature.days(), year)

    await reports.press('See all: Temperature')
    await page.getByTestId('temperatureRange-35.0-39.0').waitFor()
    await page.getByTestId('highTempDays-121').waitFor()
    assert.ok((await page.getByText('08:00').count()) < 365, 'rows far below are not drawn')
  },
  { ...onASmallPhoneInLargeText, prepare: (control) => seedLogs(control, ...aYearOfLogs) },
)

journey(
  "a symptom's logs stand beside their grades, and follow the period",
  async ({ page }) => {
    const reports = await new Reports(page).open()
    await reports.press('See all: Your worst symptoms')
    await page
      .getByTestId('symptomListContainer')
      .getByRole('button', { name: /Nausea/ })
      .click()
    await reports.shows('In this period of time, you have logged Nausea 3 times.')
    await reports.shows('17 Jun 2026, 00:30')

    const chart = new Chart(page, 'Symptom severity')
    await chart.assertReadable()
    for (const [color, grade] of [
      ['#D93912', 3],
      ['#D93912', 2],
      ['#500878', 1],
    ]) {
      const block = (await page.getByTestId(`color_${color}-grade_${grade}`).boundingBox())!
      const label = (await chart.picture.getByText(`${grade}`, { exact: true }).boundingBox())!
      assertNear([block.y + block.height / 2], [label.y + label.height / 2], 1)
    }

    await reports.press('Key')
    await reports.shows('Grade 0')

    await reports.pick(reports.firstDay(), '2026-06-17')
    await reports.shows('In this period of time, you have logged Nausea 1 time.')
    assert.equal(await page.getByTestId(/^color_/).count(), 1)
    assert.deepEqual(await chart.days(), ['17 Jun'])
  },
  {
    ...onASmallPhoneInLargeText,
    zone: 'America/New_York',
    startsAt: '2026-06-17T10:00-04:00',
    prepare: (control) =>
      seedLogs(
        control,
        ['NAUSEA', '2026-06-10T09:00', { grade: 2 }],
        ['NAUSEA', '2026-06-10T23:45', { grade: 3 }],
        ['NAUSEA', '2026-06-17T00:30', { grade: 1 }],
      ),
  },
)
