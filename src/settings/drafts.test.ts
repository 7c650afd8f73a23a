import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { setContactUsText } from './contactUs/actions'
import { submitContactUsRequest } from './contactUs/requests'
import { getContactUsText, getIsContactUsSending } from './contactUs/selectors'
import { setFeedbackText } from './feedback/actions'
import { submitFeedbackRequest } from './feedback/requests'
import { getFeedback } from './feedback/selectors'

beforeEach(forgetEverything)

function storeWithDrafts() {
  const store = createSignedInStore()
  store.dispatch(setFeedbackText('Draft'))
  store.dispatch(setContactUsText('Draft'))
  const drafts = () => [getFeedback(store.getState()), getContactUsText(store.getState())]
  return { store, drafts }
}

const fromScreen = (feedbackValue: string) =>
  submitFeedbackRequest({ feedbackValue, shouldNavigateToFeedbackSubmittedScreen: true })

test.each([
  ['the feedback', fromScreen('Draft'), ['', 'Draft']],
  ['the message', submitContactUsRequest({ text: 'Draft' }), ['Draft', '']],
  ['feedback that was typed on', fromScreen('Dra'), ['Draft', 'Draft']],
  ['a message that was typed on', submitContactUsRequest({ text: 'Dra' }), ['Draft', 'Draft']],
  ["another screen's text", submitFeedbackRequest({ feedbackValue: 'Draft' }), ['Draft', 'Draft']],
  ['a sign-out', logUserOut(), ['Draft', 'Draft']],
  ['another user', anotherUserSignedIn(), ['', '']],
])('the drafts after %s', async (_, action, left) => {
  fakeHttp(() => ({ text: '' }))
  const { store, drafts } = storeWithDrafts()
  store.dispatch(action)
  await settled()
  expect(drafts()).toEqual(left)
})

test('a message that could not be sent can be sent again', async () => {
  fakeHttp(() => ({ status: 400 }))
  const { store, drafts } = storeWithDrafts()
  store.dispatch(submitContactUsRequest({ text: 'Draft' }))
  expect(getIsContactUsSending(store.getState())).toBe(true)
  await settled()
  expect(getIsContactUsSending(store.getState())).toBe(false)
  expect(drafts()).toEqual(['Draft', 'Draft'])
})
