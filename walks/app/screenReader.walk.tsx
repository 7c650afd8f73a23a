import { act, fireEvent, screen } from '@testing-library/react-native'
import { AccessibilityInfo, Modal } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'

import { Route } from '@/core/navigation/routes'
import { receivedRemotePushNotification } from '@/notifications/remote/actions'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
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
  'what was logged today is told with its name, on Home and on Track, and with no second one',
  async () => {
    const sleep = () => screen.getByRole('button', { name: 'Sleep' })
    const symptoms = () => screen.queryByLabelText('Symptoms')
    await see('Logged 8 hours')
    expect(sleep()).toHaveTextContent('Logged 8 hours')
    await see('1 symptom logged')
    expect(symptoms()).toBeNull()
    await goTo(Route.Track)
    await see('8h 05min last log')
    expect(sleep()).toHaveTextContent('8h 05min last log')
    await see('1 symptom')
    expect(symptoms()).toBeNull()
  },
  {
    ...empty,
    stored: { log: { selectedLogTypes: { SLEEP: true } } },
    prepare: (control) =>
      seedLogs(
        control,
        [
          'WAKEUP_FEELING',
          '2026-06-17T07:05',
          { bedTime: '2026-06-16T23:00Z', wakeupTime: '2026-06-17T07:05Z' },
        ],
        ['RASH', '2026-06-17T07:10', { grade: 1 }],
      ),
  },
)

const textOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('')

/** Gives the way to ask on which texts the reader was put since the last time. */
function followReader() {
  const put = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear()
  return async () => {
    await wait(1000)
    const texts = put.mock.calls.map(([heading]) =>
      textOf(screen.UNSAFE_root.find(({ instance }) => instance === heading)),
    )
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
    expect(await newStarts()).toEqual(['You are adding Senna, 15 mg per dose.'])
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

const duringSteps = (questionnaireType: string, step: number) => ({
  ...empty,
  stored: { questionnaire: { steps: { due: step } } },
  prepare: (control: Control) =>
    carePlan(control).addQuestionnaire({
      questionnaireUserEventId: 'due',
      questionnaireType,
      date: '2026-06-17',
    }),
})

walk(
  'questions that share their title are told apart',
  async () => {
    await goTo(Route.DailySchedule)
    await press(/QLQ-C30 questionnaire/)
    await see('6/30')
    const newStarts = followReader()
    await press('2 - A little', 'radio')
    await press('Next')
    expect(await newStarts()).toEqual([
      expect.stringMatching(/^During the past week.*hobbies and free time/),
    ])
  },
  duringSteps('QLQC30', 8),
)

walk(
  'a question that comes behind a modal leaves the reader there',
  async ({ control }) => {
    await goTo(Route.DailySchedule)
    await press(/EQ-5D questionnaire/)
    await press(/^I can walk/, 'radio')
    await control.fail({ path: '/logs', delay: 3000 })
    await press('Next')
    await press('Save and continue later')
    await see('Quit anyway')
    const newStarts = followReader()
    await wait(3000)
    await see('Washing and dressing')
    expect(await newStarts()).toEqual([])
  },
  duringSteps('EQ5D', 2),
)
