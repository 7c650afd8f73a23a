import { brokenScreenRetried, startedAfresh } from '@/core/activity/actions'
import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { stateRestored } from '@/core/storedState/actions'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { getIsSelectedDayKnown } from '@/schedule/events/selectors'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { aMedication, noEvents } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { createSignedOutStore } from '@test/signedOutStore'

const known = [aMedication()]

jest.mock('@/core/navigation/globalNavigation')

beforeEach(forgetEverything)

test.each([
  [
    'gets new answers in place of the known ones',
    createSignedInStore,
    { body: { email: ANN } },
    [],
  ],
  ['keeps what is known while the backend fails', createSignedInStore, { status: 500 }, known],
  ['asks for nothing before the sign-in', createSignedOutStore, {}, known],
])('a screen that is tried again %s', async (_, start, account, medications) => {
  const calls = fakeHttp(({ path }) => (path === 'api/v1/current' ? account : { status: 500 }))
  const store = start()
  store.dispatch(stateRestored({ myCare: { medications: known } }))
  const draw = jest.fn()
  store.dispatch(brokenScreenRetried({ draw }))
  await settled()
  await settled()

  expect(draw).toHaveBeenCalledTimes(1)
  expect(store.getState().myCare.medications).toEqual(medications)
  expect(calls.map(({ path }) => path).includes('api/v1/current/medications')).toBe(
    medications.length === 0,
  )
})

test('a day is not said to be free while its doses, which were dropped, are fetched', async () => {
  fakeHttp(() => ({ body: noEvents }))
  const store = createSignedInStore()
  store.dispatch(reloadTodaySchedule())
  await settled()
  expect(getIsSelectedDayKnown(store.getState())).toBe(true)
  store.dispatch(startedAfresh())
  expect(getIsSelectedDayKnown(store.getState())).toBe(false)
})

test('the screen of a questionnaire that another phone has completed is drawn again too', async () => {
  jest
    .mocked(globalGetCurrentRoute)
    .mockReturnValue({ name: Route.QuestionnaireCustomForm } as never)
  const event = { questionnaireUserEventId: 'Q', questionnaireTypeId: 'T', percentComplete: 100 }
  fakeHttp(({ path }) => ({ body: path.includes('questionnaire') ? event : { email: ANN } }))
  const store = createSignedInStore()
  const draw = jest.fn()
  store.dispatch(brokenScreenRetried({ draw }))
  for (let turn = 0; turn < 5; turn += 1) await settled()
  expect(draw).toHaveBeenCalledTimes(1)
})
