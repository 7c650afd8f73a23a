import { fireEvent, screen, userEvent } from '@testing-library/react-native'
import { AccessibilityInfo, Modal, Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import type { ReactTestInstance } from 'react-test-renderer'

import { modalsScheme } from '@/app/modalsScheme'
import { closeModal, setModal } from '@/core/modals/actions'
import { TouchRoot } from '@/ui/touch/TouchRoot'
import { patients } from '@backend/accounts/patients'
import { press, pressTestId, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

function Broken(): never {
  throw new Error('The modal is broken')
}
const Next = () => <Text>The next modal</Text>

const scheme = { ...modalsScheme }
afterEach(() => Object.assign(modalsScheme, scheme))

describe.each([
  ['throws', () => Broken, /The modal is broken/],
  ['has no component', undefined, /SYMPTOM_MODAL has no component/],
])('a modal that %s', (_, SYMPTOM_MODAL, mistake) => {
  walk(
    'is reported and blocks nothing, also when it is queued twice',
    async ({ dispatch, getState, reported }) => {
      Object.assign(modalsScheme, {
        SYMPTOM_MODAL,
        FEELING_MODAL: () => Next,
        EQ5D_MODAL: () => Next,
      })
      for (const id of ['EQ5D_MODAL', 'SYMPTOM_MODAL', 'SYMPTOM_MODAL', 'FEELING_MODAL'] as const) {
        await dispatch(setModal(id))
      }
      await dispatch(closeModal('EQ5D_MODAL'))
      await see('The next modal')
      expect(getState().modals.modalsList).toEqual(['FEELING_MODAL'])
      expect(reported.map(String)).toEqual(
        [mistake, mistake].map((text) => expect.stringMatching(text)),
      )
    },
    { signedInAs: 'empty', withMistake: mistake },
  )
})

describe.each([
  ['BIOMETRICS_AVAILABILITY_MODAL', 'Biometry settings'],
  ['SESSION_EXPIRATION_MODAL', 'Session has expired!'],
  ['APP_VERSION_MODAL', 'Update your app'],
] as const)('%s', (id, text) => {
  walk(
    'is drawn over the signed-in app',
    async ({ dispatch }) => {
      await dispatch(setModal(id))
      await see(text)
    },
    { signedInAs: 'empty' },
  )
})

walk(
  'who does not want to rate the app can say why',
  async ({ control, dispatch }) => {
    await dispatch(setModal('IN_APP_REVIEW_MODAL'))
    await pressTestId('ratingDeclineButton')
    await userEvent.paste(await screen.findByTestId('reviewFeedback'), 'Larger texts')
    await pressTestId('submitReviewFeedbackButton')
    await wait()
    expect(await control.send('GET', `feedback/${patients.empty.email}`)).toEqual([
      expect.stringContaining('Larger texts'),
    ])
  },
  { signedInAs: 'empty' },
)

walk(
  'a grade of satisfaction is thanked for',
  async ({ dispatch, getState }) => {
    await dispatch(setModal('IN_APP_CSAT_MODAL'))
    await pressTestId('ratingGrade_5')
    await press('Submit')
    await see('Thank you')
    await pressTestId('submitCSATReviewButton')
    await wait()
    expect(getState().modals.modalsList).toEqual([])
  },
  { signedInAs: 'empty' },
)

walk(
  'a slider in a modal hears of the finger',
  async ({ dispatch }) => {
    await dispatch(setModal('FEELING_MODAL'))
    let around = (await screen.findByTestId('verticalSlider')).parent
    // Android tells the app's own root of no touch in a modal.
    while (around?.type !== GestureHandlerRootView) {
      expect(around?.type).not.toBe(Modal)
      around = around!.parent
    }
  },
  { signedInAs: 'empty' },
)

walk(
  'where a modal was answered, neither the app nor the next modal takes a press for a second',
  async ({ dispatch }) => {
    const finger = { stopPropagation: () => {}, nativeEvent: { pageX: 187, pageY: 519 } }
    const isStopped = (root: ReactTestInstance) => {
      const stopPropagation = jest.fn()
      root
        .findAllByType(GestureHandlerRootView)[0]
        .props.onStartShouldSetResponderCapture({ ...finger, stopPropagation })
      return stopPropagation.mock.calls.length > 0
    }
    const rootsThatStopIt = () => screen.UNSAFE_getAllByType(TouchRoot).map(isStopped)

    await dispatch(setModal('APP_VERSION_MODAL'))
    await dispatch(setModal('SESSION_EXPIRATION_MODAL'))
    const answer = await screen.findByRole('button', { name: 'Go to app store' })
    fireEvent(answer, 'startShouldSetResponderCapture', finger)
    await press('Go to app store')
    await see('Session has expired!')
    expect(rootsThatStopIt()).toEqual([true, true])
    // The second begins as the next modal appears.
    await wait(1500)
    expect(rootsThatStopIt()).toEqual([false, false])
  },
  { signedInAs: 'empty' },
)

walk(
  'a screen reader begins at the title of a modal, not at the button in its corner',
  async ({ dispatch }) => {
    const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent')
    await dispatch(setModal('APP_VERSION_MODAL'))
    fireEvent(screen.UNSAFE_getByType(Modal), 'show')
    const props = expect.objectContaining({ children: 'Update your app' })
    expect(send.mock.calls).toEqual([[expect.objectContaining({ props }), 'focus']])
  },
  { signedInAs: 'empty' },
)
