import { strict as assert } from 'node:assert'

import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import { Activities } from './pages/Activities'
import { DailyLog } from './pages/DailyLog'
import { readLogs, seedLogs } from './storedLogs'

journey(
  'an activity is searched, logged and deleted, and steps are added by hand',
  async ({ page, control }) => {
    const activities = await new Activities(page).open()
    await page.getByTestId('SkipActivityPermission').click()
    await activities.add()
    await activities.search().fill('aerobics')
    await activities.offered().first().waitFor({ state: 'detached' })
    await activities.search().fill('quidditch')
    await page.getByText('No activities match this search').waitFor()
    await activities.search().fill('OG')
    assert.deepEqual(await activities.offered().allInnerTexts(), ['Yoga'])
    await activities.choose('Yoga')
    await activities.cancel()
    await activities.choose('Gardening')

    await page.getByText('How long was your gardening session?').waitFor()
    const minutes = page.getByRole('textbox', { name: 'Mins' })
    await minutes.click()
    // The press selects the old number, a moment after it.
    await page.waitForFunction(() => !!getSelection()?.toString())
    await page.keyboard.type('1200')
    await page.getByText('Please add a number of minutes up to 999.').waitFor()
    assert.equal(await minutes.inputValue(), '1200')
    await minutes.fill('12,5')
    await page.getByPlaceholder('Notes (optional)').fill('Roses')
    await page.getByTestId('nullMoreButton').click()
    await control.fail({ path: 'v1/logs', status: 500, times: 1 })
    await activities.save()
    await page.getByRole('alert').waitFor()
    await readMessage(page)
    await activities.save()
    const row = page.getByTestId('Gardening-14')
    assert.match(await row.innerText(), /^10:0\d\sGardening\s14 mins\sRoses$/)

    await activities.add()
    await page.getByText('Suggested for you').waitFor()
    await activities.search().fill('steps')
    await activities.choose('Steps')
    const steps = page.getByRole('textbox', { name: 'Other steps' })
    await steps.fill('-200')
    await activities.save()
    await readMessage(page)
    assert.equal(await steps.inputValue(), '-200')
    assert.equal((await readLogs(control)).length, 1)
    await steps.fill('2,500')
    await activities.save()
    await activities.stepsCard(/^2,500 steps Steps not connected$/).waitFor()

    await row.getByRole('button').click()
    await page.getByRole('button', { name: 'Yes, delete this log' }).click()
    await page.getByText('Why log activities?').waitFor()
    assert.deepEqual(
      (await readLogs(control)).map(({ logType, data }) => [logType, data]),
      [['STEPS_MANUAL_ADDITION', { value: '2500' }]],
    )
  },
  { signedInAs: 'empty' },
)

journey(
  'steps typed before midnight belong to the day that has ended, and the next ones to the new day',
  async ({ page, control, clock }) => {
    const activities = await new Activities(page).open()
    const type = async (steps: string) => {
      await activities.search().fill('steps')
      await activities.choose('Steps')
      await page.getByRole('textbox', { name: 'Other steps' }).fill(steps)
    }
    await page.getByTestId('SkipActivityPermission').click()
    await activities.add()
    await type('8000')
    await clock.advanceTo('2026-06-18T07:00+01:00')
    await leaveAndReturn(page)
    await activities.isOf('Wed, 17 June 2026')
    await activities.save()
    await activities.stepsCard(/^8,000 steps /).waitFor()
    await activities.press('Add an activity today')
    await type('300')
    await activities.save()
    await activities.stepsCard(/^300 steps /).waitFor()
    assert.deepEqual(
      (await readLogs(control)).map(({ date }) => date.slice(0, 10)),
      ['2026-06-18', '2026-06-17'],
    )
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:50+01:00' },
)

journey(
  'after midnight, the steps of an earlier day are still to be changed there, and today’s are those of the new day',
  async ({ page, control, clock }) => {
    const activities = new Activities(page)
    const field = page.getByRole('textbox', { name: 'Other steps' })
    const openForm = async (addButton: string) => {
      await activities.press(addButton)
      await activities.search().fill('steps')
      await activities.choose('Steps')
      await field.waitFor()
    }
    const log = await new DailyLog(page).open()
    await log.chooseDay('2026-06-16')
    await log.shows('ACTIVITY', '1.2K steps')
    await log.row('ACTIVITY').click()
    await openForm('Add other activities')
    await clock.advanceTo('2026-06-18T00:05+01:00')
    await activities.isOf('Tue, 16 June 2026')
    await field.and(page.locator('[value="1200"]')).fill('4000')
    await activities.save()
    await activities.stepsCard(/^4,000 steps /).waitFor()

    await activities.open()
    await openForm('Add an activity')
    await clock.advanceTo('2026-06-19T00:05+01:00')
    await field.fill('300')
    await activities.save()
    await activities.stepsCard(/^300 steps /).waitFor()
    assert.deepEqual(
      (await readLogs(control)).map(({ date, data }) => [date.slice(0, 10), data.value]),
      [
        ['2026-06-19', '300'],
        ['2026-06-16', '4000'],
      ],
    )
  },
  {
    signedInAs: 'empty',
    stored: { permissions: { healthApps: { appleHealth: { permissionState: 'DECLINED' } } } },
    startsAt: '2026-06-17T23:50+01:00',
    prepare: (control) =>
      seedLogs(control, ['STEPS_MANUAL_ADDITION', '2026-06-16T12:00', { value: '1200' }]),
  },
)
