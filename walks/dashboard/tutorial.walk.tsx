/*
 * Starts the app with a stored tour position, moves through the tour or closes it, and compares
 * the tutorial state that remains. The stored step counts from zero while the screen counts from
 * one, so a stored 2 appears as "Step 3".
 */
import { screen } from '@testing-library/react-native'

import { globalIsInside } from '@/core/navigation/globalNavigation'
import { StackNavigatorRoute as Stack } from '@/core/navigation/routes'
import { logUserOut } from '@/core/signIn/actions'
import { press, pressTestId, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const atStep = (currentStep: number) =>
  ({ signedInAs: 'empty', stored: { tutorial: { isTutorialActive: true, currentStep } } }) as const

walk(
  'the tour waits on the schedule, leads through the tabs and ends at home',
  async ({ getState }) => {
    await screen.findByTestId('HomeTab')
    expect(screen.queryByText(/^Step \d/)).toBeNull()
    await pressTestId('ScheduleTab')
    await see('Step 1')
    expect(screen.queryByText('Previous')).toBeNull()

    // Four presses go from step 0 to 4, and finishing stores 5.
    for (const tab of [Stack.Track, Stack.Reports, Stack.Articles, Stack.Dashboard]) {
      await pressTestId('tutorialNextButton')
      expect(globalIsInside(tab)).toBe(true)
    }
    await press('Finish tour')
    expect(getState().tutorial).toEqual({ isTutorialActive: false, currentStep: 5 })
    expect(globalIsInside(Stack.Dashboard)).toBe(true)
  },
  atStep(0),
)

walk(
  'a closed tour keeps its step, also over a sign-out',
  async ({ getState, dispatch }) => {
    await see('Step 3')
    await pressTestId('closeTutorialButton')
    expect(screen.queryByText('Step 3')).toBeNull()
    await dispatch(logUserOut())
    await wait()
    // The step must survive both the closing and the sign-out.
    expect(getState().tutorial).toEqual({ isTutorialActive: false, currentStep: 2 })
  },
  atStep(2),
)
