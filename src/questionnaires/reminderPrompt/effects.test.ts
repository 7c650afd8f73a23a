import { setCompleteProfileData } from '@/accounts/profile/actions'
import { profileOf } from '@/accounts/profile/profileOf'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { addDays } from '@/core/time/dates'
import { fetchSchedule } from '@/schedule/events/actions'
import { daysAround } from '@/schedule/events/windows'
import { createDemoPatient } from '@backend/accounts/patients'
import { fakeHttp } from '@test/fakeHttp'
import { aQuestionnaire, noEvents } from '@test/scheduleRecords'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { setQuestionnairePushNotificationModalLastShownDate } from './actions'

const inDays = (days: number) => addDays(Date.now(), days)
const diagnosis = setCompleteProfileData(profileOf(createDemoPatient('Europe/London').record))
const granted = setPushNotificationsPermission({ permissionState: 'GRANTED' })
const shown = (days: number) =>
  setQuestionnairePushNotificationModalLastShownDate(`${inDays(days)}T12:00`)

test.each([
  ['with the first that is to come', [-1, 3, 1], [diagnosis], 1],
  ['on the day after the last time', [0], [diagnosis, shown(-1)], 0],
  ['not twice a day', [1], [diagnosis, shown(0)], undefined],
  ['not for one that began before today', [-1], [diagnosis], undefined],
  ['not once notifications are allowed', [1], [diagnosis, granted], undefined],
  ['not without a diagnosis', [1], [], undefined],
])('the prompt comes %s', async (_, starts, before, startDay) => {
  const questionnaire_events = starts.map((days) => aQuestionnaire(`e${days}`, inDays(days)))
  fakeHttp(({ path }) => ({
    body: path.includes('schedule') ? { ...noEvents, questionnaire_events } : [],
  }))
  const store = createSignedInStore()
  for (const action of before) store.dispatch(action)
  store.dispatch(fetchSchedule(daysAround(Date.now())))
  await settled()

  const { modals, modalPrompt } = store.getState()
  const isShown = modals.modalsList.includes('QUESTIONNAIRE_NOTIFICATION_MODAL')
  expect(isShown ? modalPrompt.pushNotificationModal.startDay : undefined).toBe(startDay)
})
