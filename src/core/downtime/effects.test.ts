import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { forgetEverything, network } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { stateRestored } from '../storedState/actions'
import { checkHealthRequest } from './requests'
import type { DownTimeState } from './types'

const maintenance: DownTimeState = { isDown: true, maintenanceUntil: 'Tue 3 Mar, 10:00' }
const fault: DownTimeState = { isDown: true, maintenanceUntil: false }
const up: DownTimeState = { isDown: false, maintenanceUntil: false }

beforeEach(forgetEverything)

test.each<[string, Answer | null, DownTimeState, boolean]>([
  ['that all is well', { body: { ok: true } }, up, true],
  ['that something is wrong', { body: { ok: false } }, fault, true],
  ['without a verdict', { body: {} }, fault, true],
  ['without a body', { body: '' }, maintenance, true],
  [
    'of a maintenance',
    { status: 503, body: { maintenanceUntil: '2026-03-05T14:30:00' } },
    { isDown: true, maintenanceUntil: 'Thu 5 Mar, 14:30' },
    false,
  ],
  ['of a downtime without an end', { status: 503, body: '' }, fault, false],
  ['of a failure', { status: 500, body: 'Oops' }, fault, false],
  ['of a failure while all is well', { status: 500, body: { ok: true } }, up, false],
  ['that there is no such address', { status: 404 }, maintenance, true],
  ['that never comes', null, maintenance, true],
])('a health answer %s', async (_, answer, expected, staysSignedIn) => {
  network.isConnected = answer !== null
  fakeHttp(({ path }) => (path === '_health' && answer) || {})
  const store = createSignedInStore()
  store.dispatch(stateRestored({ downTime: maintenance }))
  store.dispatch(checkHealthRequest())
  await settled()

  expect(store.getState().downTime).toEqual(expected)
  expect(store.getState().user.isAuthenticated).toBe(staysSignedIn)
})
