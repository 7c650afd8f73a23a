import { verifyOtpCodeOnSignInRequest } from '@/accounts/authentication/codeRequests'
import { signinRequest } from '@/accounts/authentication/requests'
import { getUserDetailsRequest, patchUserDataRequest } from '@/accounts/user/requests'
import { getIsKelbrinResearchAccepted } from '@/accounts/user/selectors'
import { getContentRequest } from '@/content/pages/requests'
import { crashReporting } from '@/platform/crashReporting'
import { getAllMedicationsRequest } from '@/schedule/carePlan/requests'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { aDose, aMedication, noEvents } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { createSignedOutStore } from '@test/signedOutStore'
import { checkHealthRequest } from '../downtime/requests'
import { GENERAL_NETWORK_ERROR_MESSAGE } from '../errors/messages'
import { stateRestored } from '../storedState/actions'
import { getPosthogSurveysRequest } from '../surveys/requests'
import { formatCalendarDate } from '../time/dates'
import { getLatestVersionRequest } from '../version/requests'
import { getIsUpdateRequired } from '../version/selectors'
import type { RequestAction } from './types'

const webPage: Answer = { text: '\n<!DOCTYPE html><title>Hotel Wi-Fi</title>' }
const report = jest.spyOn(crashReporting, 'captureException')

async function stateAfter(
  answer: Answer,
  requests: RequestAction[],
  store = createSignedInStore(),
) {
  fakeHttp(() => answer)
  for (const request of requests) {
    store.dispatch(request)
    await settled()
  }
  return store.getState()
}

beforeEach(() => {
  forgetEverything()
  report.mockClear()
})

describe.each([
  ['a web page', webPage],
  ['an empty record', { body: {} }],
])('%s', (_, answer) => {
  test('lets nobody in', async () => {
    const requests = [
      signinRequest({ email: ANN, password: 'anything' }),
      verifyOtpCodeOnSignInRequest({ OTPCode: '0000', phoneNumber: false }),
    ]
    const { user, error, loading } = await stateAfter(answer, requests, createSignedOutStore())
    expect(user).toMatchObject({ isAuthenticated: false, email: '' })
    expect(error.message).toBeDefined()
    expect(loading.activeRequests).toEqual([])
  })

  test('is neither the account nor a text to agree to', async () => {
    const store = createSignedInStore()
    store.dispatch(stateRestored({ user: { firstName: 'Ann', role: 'PATIENT' } }))
    const requests = [
      getUserDetailsRequest(),
      patchUserDataRequest({ marketingConsent: true }),
      getContentRequest({ contentLink: 'privacy' }),
    ]
    const { user, content } = await stateAfter(answer, requests, store)
    expect(user).toMatchObject({ isAuthenticated: true, firstName: 'Ann', role: 'PATIENT' })
    expect(content.pages).toEqual({})
  })
})

test('a web page is a missing network, and no downtime', async () => {
  const { downTime, error } = await stateAfter(webPage, [checkHealthRequest()])
  expect(downTime.isDown).toBe(false)
  expect(error.message).toBe(GENERAL_NETWORK_ERROR_MESSAGE)
})

test('lists of the account that are null or no lists are empty', async () => {
  const lists = { projects: null, signupCancerTypes: null, flags: { seen: true } }
  const body = { email: ANN, userRole: 'PATIENT', ...lists }
  const state = await stateAfter({ body }, [getUserDetailsRequest()])
  expect(getIsKelbrinResearchAccepted(state)).toBe(false)
  expect(report).not.toHaveBeenCalled()
})

test('broken entries cost only themselves, and are reported once, without what they hold', async () => {
  const message = jest.spyOn(crashReporting, 'captureMessage').mockClear()
  const sound = aMedication()
  const secret = { ...sound, medicationId: null, name: 'Letrozole' }
  const state = await stateAfter({ body: [null, sound, secret, secret] }, [
    getAllMedicationsRequest(),
    getAllMedicationsRequest(),
  ])
  expect(state.myCare.medications).toEqual([sound])
  expect(message).toHaveBeenCalledTimes(1)
  const told = JSON.stringify(message.mock.calls)
  expect(told).toContain('GET_ALL_MEDICATIONS_REQUEST')
  expect(told).toContain('medicationId')
  expect(told).not.toContain('Letrozole')
})

test('a list in which nothing can be read is a failure, and leaves what was known', async () => {
  const store = createSignedInStore()
  const medications = [aMedication()]
  store.dispatch(stateRestored({ myCare: { medications } }))
  const state = await stateAfter({ body: [null] }, [getAllMedicationsRequest()], store)
  expect(state.myCare.medications).toEqual(medications)
  expect(state.failedRequests).toMatchObject({ [getAllMedicationsRequest.type]: true })
})

test('a list in which nothing can be read is told as a failure, and costs no dose its place', async () => {
  const today = formatCalendarDate(Date.now())
  const days = { first: today, last: today }
  const dose = aDose('d', `${today}T08:00`)
  const body = { ...noEvents, medication_events: [dose], appointments: [null] }
  const requests = [getScheduleEventsRequest({ ...days, accountZone: 'UTC', run: 1 })]
  const { myCare, failedRequests } = await stateAfter({ body }, requests)
  expect(myCare.schedule.events).toMatchObject([{ medicationEventId: 'd' }])
  expect(failedRequests).toMatchObject({ [getScheduleEventsRequest.type]: true })
})

test('a course of more steps than anyone can take is left out: each is drawn on Home', async () => {
  const availableCourses = {
    CALM: { content: 'calm', number_of_steps: 12 },
    ENDLESS: { content: 'endless', number_of_steps: 5e9 },
  }
  const body = { email: ANN, userRole: 'PATIENT', availableCourses }
  const { courses } = await stateAfter({ body }, [getUserDetailsRequest()])
  expect(Object.keys(courses.availableCourses)).toEqual(['CALM'])
})

test('a version that is a number forces no update', async () => {
  const state = await stateAfter({ body: { minimum: 99 } }, [getLatestVersionRequest()])
  expect(getIsUpdateRequired(state)).toBe(false)
})

test('surveys that are no list are not kept', async () => {
  const { posthog } = await stateAfter({ body: { results: [] } }, [getPosthogSurveysRequest()])
  expect(posthog.surveys).toEqual([])
})
