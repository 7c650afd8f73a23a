import { getUserDetailsRequest } from '@/accounts/user/requests'
import { setCurrentModal } from '@/core/modals/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { logUserOut } from '@/core/signIn/actions'
import { resetMyCare } from '@/schedule/actions'
import { fetchSchedule, setLogMedication } from '@/schedule/events/actions'
import { isMedicationItem } from '@/schedule/events/kinds'
import { getScheduleEvents } from '@/schedule/events/selectors'
import { daysAround } from '@/schedule/events/windows'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { aDose, anAppointment, noEvents } from '@test/scheduleRecords'
import { createSignedInStore } from '@test/signedInStore'
import { allowBranchNavigation } from '../links/actions'
import { reminderPressed } from './actions'

jest.mock('@/core/navigation/globalNavigation')

const MORNING = '2026-06-17T08:00'
const NOON = '2026-06-17T12:00'

const answers: Record<string, object> = {
  'api/v1/current/schedule': {
    medication_events: [
      aDose('a', MORNING),
      aDose('b', MORNING),
      aDose('skipped', MORNING, { status: 'SKIPPED' }),
      aDose('taken', MORNING, { status: 'LOGGED' }),
      aDose('tomorrow', '2026-06-18T08:00'),
      aDose('alone', NOON),
      aDose('skippedAtNoon', NOON, { status: 'SKIPPED' }),
    ],
    appointments: [anAppointment('a', NOON)],
  },
  'api/v1/medication-events/far': aDose('far', '2026-07-17T08:00'),
  'api/v1/appointments/far': anAppointment('far', '2026-07-17T08:00'),
}

let store: ReturnType<typeof createSignedInStore>

async function act(...actions: Parameters<typeof store.dispatch>[0][]) {
  for (const action of actions) {
    store.dispatch(action)
    await jest.advanceTimersByTimeAsync(5000)
  }
}

const press = (eventType: string, itemId: string) =>
  reminderPressed({ data: { deepLink: 'dorrowbank://mycare', eventType, itemId } })

function opened() {
  const { modals, myCare } = store.getState()
  const shown: Record<string, unknown> = {
    LOG_MEDICATION_MODAL: `dose ${myCare.logMedication.medicationEventId}`,
    LOG_MEDICATION_GROUP_MODAL: myCare.logMedicationGroup.medications.map(({ title }) => title),
    LOG_APPOINTMENT_MODAL: `appointment ${myCare.logAppointment.appointmentId}`,
  }
  return shown[modals.currentModal ?? '']
}

beforeEach(async () => {
  forgetEverything()
  jest.clearAllMocks()
  jest.useFakeTimers({ now: new Date(NOON), doNotFake: ['nextTick', 'queueMicrotask'] })
  fakeHttp(({ path }) => {
    const body = answers[path.split('?')[0]]
    return body ? { body } : { status: 404 }
  })
  store = createSignedInStore()
  await act(fetchSchedule(daysAround(NOON)))
})

test.each([
  ['medication', 'b', ['a', 'b']],
  ['medication', 'taken', 'dose taken'],
  ['medication', 'alone', 'dose alone'],
  ['medication', 'tomorrow', 'dose tomorrow'],
  ['medication', 'far', 'dose far'],
  ['medication', 'deleted', undefined],
  ['appointment', 'a', 'appointment a'],
  ['appointment', 'far', 'appointment far'],
  ['questionnaire', 'a', undefined],
])('the reminder of %s %s opens %j above the schedule', async (type, id, expected) => {
  await act(allowBranchNavigation(), press(type, id))
  expect(opened()).toEqual(expected)
  expect(globalNavigate).toHaveBeenCalledWith('ScheduleStackNavigator')
})

test('a press opens a dose as another phone has left it, though the sign-in is renewed first', async () => {
  await act(allowBranchNavigation())
  const body = { ...noEvents, medication_events: [aDose('alone', NOON, { status: 'LOGGED' })] }
  fakeHttp(() => new Promise((answer) => setTimeout(() => answer({ body }), 1500)))
  await act(press('medication', 'alone'))
  expect(opened()).toBe('dose alone')
  expect(store.getState().myCare.logMedication.status).toBe('LOGGED')
})

test('without an answer a press opens what is known after two seconds', async () => {
  await act(allowBranchNavigation())
  fakeHttp(() => new Promise(() => undefined))
  store.dispatch(press('medication', 'alone'))
  await jest.advanceTimersByTimeAsync(2000)
  expect(opened()).toBe('dose alone')
})

test('the dose that a user opens while the schedule is on its way stays open', async () => {
  await act(allowBranchNavigation())
  fakeHttp(() => new Promise(() => undefined))
  store.dispatch(press('medication', 'alone'))
  const doses = getScheduleEvents(store.getState()).filter(isMedicationItem)
  const another = doses.find(({ medicationEventId }) => medicationEventId === 'b')!
  await act(setLogMedication(another), setCurrentModal('LOG_MEDICATION_MODAL'))
  expect(opened()).toBe('dose b')
})

test('a press waits for the start, and opens even when the account cannot be fetched', async () => {
  await act(press('medication', 'alone'))
  expect(opened()).toBeUndefined()
  await act(getUserDetailsRequest())
  expect(opened()).toBe('dose alone')
})

test('at a start the group is taken from a fresh schedule, whatever else is fetched', async () => {
  const fetchDay = () => store.dispatch(fetchSchedule(daysAround(NOON)))
  await act(resetMyCare(), press('medication', 'b'))
  fetchDay()
  store.dispatch(allowBranchNavigation())
  fetchDay()
  await jest.advanceTimersByTimeAsync(100)
  expect(opened()).toEqual(['a', 'b'])
})

test.each([
  ['before', [press('medication', 'far'), logUserOut(), allowBranchNavigation()]],
  ['after', [allowBranchNavigation(), logUserOut(), press('medication', 'far')]],
])('a press %s a sign-out opens nothing', async (_, actions) => {
  await act(...actions)
  expect(opened()).toBeUndefined()
  expect(globalNavigate).not.toHaveBeenCalled()
})
