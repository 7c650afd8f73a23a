import { NavigationContainer } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import type { UnknownAction } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'

import { errorReducer } from '@/core/errors/reducer'
import { setModal } from '@/core/modals/actions'
import type { ModalId } from '@/core/modals/modalIds'
import { modalsReducer } from '@/core/modals/reducer'
import { posthogReducer } from '@/core/surveys/reducer'
import { localisationReducer } from '@/i18n/reducer'
import { crashReporting } from '@/platform/crashReporting'
import { posthog } from '@/platform/productAnalytics'
import { requestStoreReview } from '@/platform/storeReview'
import { submitFeedbackRequest } from '@/settings/feedback/requests'
import { PRESS_WINDOW } from '@/ui/buttons/PrimaryButton'
import { MODAL_FADE_TIME } from '@/ui/modal/useFade'
import { reviewPromptReducer } from '../reducer'
import { CSATModal } from './CSATModal'
import { InAppReviewModal } from './InAppReviewModal'

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
)
jest.mock('@/platform/storeReview')
jest.mock('@/platform/productAnalytics')
jest.useFakeTimers()

const reducer = combineReducers({
  modals: modalsReducer,
  error: errorReducer,
  localisation: localisationReducer,
  reviewPrompt: reviewPromptReducer,
  posthog: posthogReducer,
})

function show(Modal: ComponentType, id: ModalId, surveyName = 'CSAT - App Satisfaction') {
  const sent: UnknownAction[] = []
  const store = configureStore({
    reducer: (state: ReturnType<typeof reducer> | undefined, action: UnknownAction) => {
      sent.push(action)
      return reducer(state, action)
    },
    // Requests carry callbacks.
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
    preloadedState: { posthog: { surveys: [{ surveyName, surveyId: 's1' }] } } as never,
  })
  store.dispatch(setModal(id))
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Modal />
      </NavigationContainer>
    </Provider>,
  )
  return { sent, openModals: () => store.getState().modals.modalsList, store }
}

async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID))
  await act(() => jest.advanceTimersByTimeAsync(Math.max(MODAL_FADE_TIME, PRESS_WINDOW)))
}

describe('the request for a rating', () => {
  test('leads to the store, and tells when the store does not open', async () => {
    const report = jest.spyOn(crashReporting, 'captureMessage')
    jest.mocked(requestStoreReview).mockRejectedValue(new Error('no store'))
    const { openModals, store } = show(InAppReviewModal, 'IN_APP_REVIEW_MODAL')
    await press('ratingAgreeButton')

    expect(openModals()).toEqual([])
    expect(store.getState().reviewPrompt.isAppReviewSubmitted).toBe(true)
    expect(report.mock.calls[0][0]).toMatch('Error encountered while displaying the review prompt')
  })

  test('takes no second answer while it fades', () => {
    const { sent } = show(InAppReviewModal, 'IN_APP_REVIEW_MODAL')
    fireEvent.press(screen.getByTestId('ratingAgreeButton'))
    const answered = [...sent]
    fireEvent.press(screen.getByTestId('ratingDeclineButton'))
    fireEvent.press(screen.getByTestId('inAppReview_ModalCloseButton'))
    expect(sent).toEqual(answered)
  })

  test('asks who declines what could be better, and keeps what was typed until it has arrived', async () => {
    const { openModals, sent } = show(InAppReviewModal, 'IN_APP_REVIEW_MODAL')
    await press('ratingDeclineButton')
    fireEvent.changeText(screen.getByTestId('reviewFeedback'), '   ')
    await press('submitReviewFeedbackButton')
    expect(openModals()).toEqual(['IN_APP_REVIEW_MODAL'])

    fireEvent.changeText(screen.getByTestId('reviewFeedback'), ' Larger texts ')
    for (const hasArrived of [false, true]) {
      expect(screen.getByTestId('reviewFeedback')).toHaveProp('value', ' Larger texts ')
      await press('submitReviewFeedbackButton')
      const { payload } = sent.findLast(submitFeedbackRequest.match)!
      expect(payload.feedbackValue).toBe(' Larger texts ')
      await act(async () => payload.onEnd?.(hasArrived))
      await act(() => jest.advanceTimersByTimeAsync(MODAL_FADE_TIME))
    }
    expect(openModals()).toEqual([])
  })
})

describe('the question about satisfaction', () => {
  const capture = jest.mocked(posthog.capture)
  beforeEach(() => capture.mockClear())

  test.each([
    { grade: 3, title: 'Thanks for your feedback and helping us improve the app' },
    { grade: 4, title: 'Thank you' },
  ])('a $grade is sent as the answer, and thanked for', async ({ grade, title }) => {
    const { openModals, store } = show(CSATModal, 'IN_APP_CSAT_MODAL')
    await press('ratingGrade_1')
    await press(`ratingGrade_${grade}`)
    await press('submitCSATReviewButton')

    expect(capture.mock.calls).toEqual([
      ['survey shown', { $survey_id: 's1' }],
      ['survey sent', { $survey_id: 's1', $survey_response: String(grade) }],
    ])
    expect(store.getState().reviewPrompt.isCSATModalSubmitted).toBe(true)
    expect(screen.getByText(title)).toBeTruthy()
    await press('submitCSATReviewButton')
    expect(openModals()).toEqual([])
  })

  test('without an answer it tells that it was dismissed', async () => {
    const { openModals } = show(CSATModal, 'IN_APP_CSAT_MODAL')
    await press('notNowCSATReviewButton')
    expect(openModals()).toEqual([])
    expect(capture).toHaveBeenLastCalledWith('survey dismissed', { $survey_id: 's1' })
  })

  test('a survey that the service does not know stays silent', async () => {
    show(CSATModal, 'IN_APP_CSAT_MODAL', 'csat - app satisfaction')
    await press('notNowCSATReviewButton')
    expect(capture).not.toHaveBeenCalled()
  })
})
