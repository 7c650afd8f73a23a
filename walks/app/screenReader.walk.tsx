import { act, fireEvent, screen } from '@testing-library/react-native'
import { AccessibilityInfo, Modal } from 'react-native'

import { Route } from '@/core/navigation/routes'
import { receivedRemotePushNotification } from '@/notifications/remote/actions'
import { carePlan } from '@e2e/schedule/carePlan'
import { seedLogs } from '@e2e/tracking/storedLogs'
import { goTo, press, pressFirst, pressTestId, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const empty = { signedInAs: 'empty' } as const

walk(
  'the scale of feelings says the sentence that it shows, anew after each change',
  async () => {
    await goTo(Route.FeelingSeverity)
    const scale = await screen.findByLabelText(/^How are you feeling/)
    expect(scale).toHaveAccessibilityValue({ text: 'I feel so-so, 50 %' })
    for (const text of [
      'I feel so-so, 55 %',
      'I feel so-so, 60 %',
      'I feel mostly in control, 65 %',
    ]) {
      await act(async () =>
        fireEvent(scale, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } }),
      )
      expect(scale).toHaveAccessibilityValue({ text })
    }
  },
  empty,
)

walk(
  'what was logged today is told with its name, on Home and on Track',
  async () => {
    const sleep = () => screen.getByRole('button', { name: 'Sleep' })
    await see('Logged 8 hours')
    expect(sleep()).toHaveTextContent('Logged 8 hours')
    await goTo(Route.Track)
    await see('8h 05min last log')
    expect(sleep()).toHaveTextContent('8h 05min last log')
  },
  {
    ...empty,
    stored: { log: { selectedLogTypes: { SLEEP: true } } },
    prepare: (control) =>
      seedLogs(control, [
        'WAKEUP_FEELING',
        '2026-06-17T07:05',
        { bedTime: '2026-06-16T23:00Z', wakeupTime: '2026-06-17T07:05Z' },
      ]),
  },
)

/** Gives the way to ask on which texts the reader was put since the last time. */
function followReader() {
  const put = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear()
  return async () => {
    await wait(1000)
    const texts = put.mock.calls.map(([text]) => [Object(text).props.children].flat()[0])
    put.mockClear()
    return texts
  }
}

walk(
  'the reader goes on at the question of each new step of the wizard, or else at its summary',
  async () => {
    const newStarts = followReader()
    await goTo(Route.DailySchedule)
    await pressTestId('AddScheduleItemButton')
    await pressTestId('AddMedicationButton')
    await type('Search medications', 'Senna')
    await pressTestId('medicationItem-Senna')
    await type('Dosage', '15')
    await pressTestId('DosageUnitField')
    await pressTestId('DosageUnitSelectButton')
    expect(await newStarts()).toEqual([])

    await press('Next')
    expect(await newStarts()).toEqual(['Do you take this medication in treatment cycles?'])
    await press('No', 'radio')
    expect(await newStarts()).toEqual([])
    await pressTestId('BackButton')
    expect(await newStarts()).toEqual(['You are adding '])
  },
  empty,
)

type Dispatch = Parameters<Parameters<typeof walk>[1]>[0]['dispatch']

describe.each<[string, (dispatch: Dispatch) => Promise<unknown>]>([
  [
    'on its screen',
    async () => {
      await goTo(Route.DailySchedule)
      await press(/EQ-5D questionnaire/)
    },
  ],
  [
    'in its modal',
    async (dispatch) => {
      const notification = { additionalData: { EQ5DModal: true } }
      await dispatch(receivedRemotePushNotification({ notification }))
      fireEvent(screen.UNSAFE_getByType(Modal), 'show')
    },
  ],
])('a questionnaire %s', (_, open) => {
  walk(
    'has the reader go on at each new question, and stay at an answer',
    async ({ dispatch }) => {
      await open(dispatch)
      await press('Participate')
      await press('Start')
      await see('Getting around')
      const newStarts = followReader()
      await newStarts()
      await press(/^I can walk/, 'radio')
      expect(await newStarts()).toEqual([])
      await press('Next')
      expect(await newStarts()).toEqual(['Washing and dressing'])
      await pressFirst('Back')
      expect(await newStarts()).toEqual(['Getting around'])
    },
    {
      ...empty,
      prepare: (control) =>
        carePlan(control).addQuestionnaire({ questionnaireType: 'EQ5D', date: '2026-06-17' }),
    },
  )
})
