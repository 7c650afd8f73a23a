import { submitUserProfileRequest } from '@/accounts/profile/requests'
import { patchUserDataRequest } from '@/accounts/user/requests'
import { setFavouriteArticleRequest } from '@/content/articles/requests'
import {
  addMedicationRequest,
  editAppointmentRequest,
  editMedicationRequest,
} from '@/schedule/carePlan/requests'
import { logMedicationRequest } from '@/schedule/events/requests'
import { patchUpdateScheduleRequest } from '@/schedule/timezone/requests'
import { editLogSymptomRequest, submitLogStepsRequest } from '@/tracking/log/submitRequests'
import { fakeHttp } from '@test/fakeHttp'
import { logTime } from '@test/logs'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'

jest.mock('../navigation/globalNavigation')
beforeEach(forgetEverything)

const date = logTime('2026-06-17T09:15')

test.each([
  addMedicationRequest({
    medicationData: {} as never,
    isAsNeeded: false,
    timezone: 'UTC',
  }),
  editMedicationRequest({ medicationId: 'm', medicationData: {} }),
  patchUpdateScheduleRequest(),
  editAppointmentRequest({ appointmentId: 'a', notes: 'Ask for a copy' }),
  logMedicationRequest({ medicationEventId: 'd', date: 0, notes: '' }),
  submitLogStepsRequest({ loggedSteps: [] }),
  editLogSymptomRequest({ logId: 1, logTypeId: 7, grade: 2, notes: '', date }),
  setFavouriteArticleRequest({ articleId: 'a', isFavourite: true }),
  submitUserProfileRequest({ firstName: 'Anna' }),
  patchUserDataRequest({ marketingConsent: true }),
])('$type is done once the backend confirms it, if only by a status', async (change) => {
  const account = { email: ANN, firstName: 'Anna' }
  fakeHttp(({ method, path }) =>
    method === 'GET' ? { body: path === 'api/v1/current' ? account : [] } : { text: '' },
  )
  const onEnd = jest.fn()
  const { dispatch } = createSignedInStore()
  dispatch({ ...change, payload: { ...change.payload, onEnd } })
  await settled()
  await settled()
  expect(onEnd.mock.calls).toEqual([[true]])
})
