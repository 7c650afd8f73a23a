import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

import { MedicationForm } from '@e2e/medicationSetup/pages/MedicationForm'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { eventually } from '@e2e/support/eventually'
import { boxOf, holdTime } from '@e2e/support/heldTime'
import { arrowLeadsTo, SMALL_PHONE } from '@e2e/support/inSight'
import { journey, readMessage } from '@e2e/support/journey'
import type { JourneyOptions } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { readLogs } from '@e2e/tracking/storedLogs'

type LongForm = {
  open: (page: Page) => Promise<unknown>
  lastButton?: string
  display?: Pick<JourneyOptions, 'viewport' | 'settings'>
}

const BETWEEN_EDGES = { viewport: { width: 375, height: 730 } }

const forms: Record<string, LongForm> = {
  'a medicine to edit': {
    async open(page) {
      await DailySchedule.open(page)
      await new MedicationForm(page).open('Omeprazole')
    },
  },
  'a treatment in cycles, on a phone whose edges take some room,': {
    async open(page) {
      await (await ManageSchedule.open(page)).press(/^Capecitabine/)
    },
    lastButton: 'Edit medication details',
    display: BETWEEN_EDGES,
  },
  'an appointment to move, on a phone whose edges take some room,': {
    async open(page) {
      const schedule = await DailySchedule.open(page)
      await schedule.card('Blood test').click()
      await page.getByText('Edit appointment').click()
    },
    display: BETWEEN_EDGES,
  },
  'a feeling in the largest text': {
    async open(page) {
      await (await new DailyLog(page).open()).row('FEELING').click()
      await page.getByRole('button', { name: 'Log how you feel' }).click()
    },
    lastButton: 'Save and continue',
    display: { ...SMALL_PHONE, settings: { TEXT_SCALE: '2' } },
  },
}

for (const [name, { open, lastButton = 'Save', display }] of Object.entries(forms))
  journey(
    `${name} shows that its last button lies below, and leads there`,
    async ({ page }) => {
      await open(page)
      await arrowLeadsTo(page.getByRole('button', { name: lastButton, exact: true }), page)
    },
    { signedInAs: 'demo', ...display },
  )

journey(
  'a second press at the edge of the arrow does not save what has come to lie there',
  async ({ page, control }) => {
    await (await new DailyLog(page).open()).row('FEELING').click()
    const arrow = page.getByRole('button', { name: 'Scroll down' })
    const { x, y, height } = await boxOf(arrow)
    const press = () => page.mouse.click(x + 2, y + height / 2)
    await holdTime(page)
    await press()
    await eventually(async () => {
      await page.clock.runFor(2)
      assert.equal(await arrow.count(), 0)
    })
    await press()
    await page.clock.resume()
    await readMessage(page)
    assert.deepEqual(await readLogs(control), [])
  },
  { signedInAs: 'empty', settings: { TEXT_SCALE: '2' }, isImpatient: true },
)
