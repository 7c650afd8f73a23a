import { useRef, useState } from 'react'

import type { StandardQuestion, StepProps } from '../types'
import { EQ5DHealthToday } from './EQ5DHealthToday'
import { useBusyNext } from './useBusyNext'

type Props = StepProps & { question: StandardQuestion }

/** Only a value chosen now counts: neither an earlier answer, nor a touch before the scale stood. */
export function EQ5DHealthTodayContainer(props: Props) {
  const [isActive, setIsActive] = useState(false)
  const isSliderPositioned = useRef(false)
  const { isLoading, onNextPress } = useBusyNext(props.onNextPress)

  const onChange = (value: number) => {
    props.onSelectAnswer(value)
    if (isSliderPositioned.current) setIsActive(true)
  }
  return (
    <EQ5DHealthToday
      question={props.question}
      amountOfSteps={props.amountOfSteps}
      currentAnswerValue={isActive ? props.selectedAnswer : undefined}
      isLoading={isLoading}
      onChange={onChange}
      onSubmit={onNextPress}
      goToPreviousStep={props.onBackPress}
      setShouldRecalculateSliderPosition={() => {
        isSliderPositioned.current = true
      }}
    />
  )
}
