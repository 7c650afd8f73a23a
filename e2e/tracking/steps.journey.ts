import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import type { Control } from '@e2e/support/Control'
import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import { Activities } from './pages/Activities'
import { ConnectedDevices } from './pages/ConnectedDevices'
import { DailyLog } from './pages/DailyLog'
import { readLogs, seedLogs } from './storedLogs'

const declined = { permissionState: 'DECLINED' }
const nothingConnected = {
  permissions: { healthApps: { appleHealth: declined, fitbit: declined } },
}

const hasFlag = async (control: Control, flag: string) =>
  Reflect.get((await control.account(patients.empty.email)).record, flag) === true

journey(
  'the prompt leads to the health store, from which the missing days fill, once',
  async ({ page, control }) => {
    const activities = await new Activities(page).open()
    await page.getByTestId('AllowActivityPermission').click()
    await new ConnectedDevices(page).toggle('Apple Health Kit')
    await page.getByRole('button', { name: 'Back' }).click()
    await activities.stepsCard(/^300 steps Connected to Apple Health$/).waitFor()
    await readMessage(page)

    const logs = await readLogs(control)
    assert.equal(logs.length, 31)
    assert.deepEqual(
      logs.slice(1, 4).map(({ date, data }) => [date, data.value]),
      [
        ['2026-06-16T23:59:59.999Z', 7400],
        ['2026-06-15T23:59:59.999Z', 1200],
        ['2026-06-14T23:59:59.999Z', 1],
      ],
    )
    assert.ok(await hasFlag(control, 'stepsAppleHealthEnabled'))

    await control.forgetRequests()
    await leaveAndReturn(page)
    await readMessage(page)
    const requests = await control.requests()
    assert.ok(requests.includes('GET /api/v1/current/logs'))
    assert.ok(!requests.includes('POST /api/v1/logs'))
  },
  {
    signedInAs: 'empty',
    zone: 'Asia/Tokyo',
    startsAt: '2026-06-17T07:00+09:00',
    settings: { STEPS_BY_DAY: '{"2026-06-15":1200,"2026-06-16":7400,"2026-06-17":300}' },
    prepare: (control) =>
      seedLogs(control, ['STEPS_APPLE_HEALTH', '2026-06-16T12:00', { value: 2000 }]),
  },
)

journey(
  'a connection that fails says so and leaves the switch off',
  async ({ page, control }) => {
    const devices = await new ConnectedDevices(page).open()
    await devices.toggle('Apple Health Kit')
    await page.getByRole('alert').waitFor()
    await devices.shows('Apple Health Kit', false)
    assert.deepEqual(await readLogs(control), [])
  },
  { signedInAs: 'empty', stored: nothingConnected, settings: { HEALTH_STORE: 'failing' } },
)

journey(
  'Fitbit ignores a link that nobody asked for, tells of a refused code, and brings its steps',
  async ({ control, reopen }) => {
    const strangers = encodeURIComponent('https://links.example.org/fitbit?code=his#_=_')
    const page = await reopen(`/?link=${strangers}`)
    const devices = await new ConnectedDevices(page).open()
    assert.ok(!(await control.requests()).some((request) => request.includes('fitbit')))

    await control.fail({ path: 'fitbit/token', status: 400, times: 1 })
    await devices.answerFitbit('Allow')
    await page.getByText('Fitbit disconnected').waitFor()
    await page.getByRole('button', { name: 'Go to settings' }).click()
    await devices.shows('FitBit', false)

    await devices.answerFitbit('Allow')
    const log = await new DailyLog(page).open()
    await log.shows('ACTIVITY', 'Connected to FitBit')
    await log.shows('ACTIVITY', '7.4K steps')
    assert.ok(await hasFlag(control, 'stepsFitbitEnabled'))

    const pull = page.waitForResponse(/fitbit\/log-data/)
    await leaveAndReturn(page)
    await pull
    assert.equal((await readLogs(control)).length, 7)
  },
  { signedInAs: 'empty', stored: nothingConnected },
)
