import type { StyleProp, ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'

import { dismissTutorialStep, goToTheTutorialStep } from '../actions'
import type { TutorialStep } from '../steps'
import { useStepTracking } from '../useStepTracking'
import { CoachMark } from './CoachMark'
import { TutorialMessage } from './TutorialMessage'

type Props = { step: TutorialStep; isFocused?: boolean; style?: StyleProp<ViewStyle> }

export function CoachMarkContainer({ step, isFocused, style }: Props) {
  const dispatch = useDispatch()
  useStepTracking(step, isFocused)
  return (
    <CoachMark isDotLowered={step.id >= 2} style={style}>
      <TutorialMessage
        onClose={() => dispatch(dismissTutorialStep(step.id + 1))}
        onNext={() => dispatch(goToTheTutorialStep(step.id + 1))}
        onPrevious={() => dispatch(goToTheTutorialStep(step.id - 1))}
        step={step}
      />
    </CoachMark>
  )
}
