import { useLayoutEffect, useRef } from 'react'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import type { ScrollView } from 'react-native'

import { VerticalSpacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'
import type { QuestionStep, StepProps } from '../types'
import type { AnswerProps } from './AnswerBox'
import { LongAnswer } from './LongAnswer'
import { StepPage } from './StepPage'
import { StepsFooter } from './StepsFooter'
import { StepsHeader } from './StepsHeader'
import { useBusyNext } from './useBusyNext'

type Props = StepProps &
  QuestionStep & { AnswerComponent?: ComponentType<AnswerProps>; shortSeparator?: boolean }

export function SelectAnswer({ AnswerComponent = LongAnswer, shortSeparator, ...props }: Props) {
  const { question, answersList, selectedAnswer } = props
  const next = useBusyNext(props.onNextPress)
  const page = useRef<ScrollView>(null)

  // The next question is drawn on the same page, and starts at its top.
  useLayoutEffect(() => {
    page.current?.scrollTo({ y: 0, animated: false })
  }, [question])

  return (
    <StepPage
      ref={page}
      footer={<StepsFooter {...props} {...next} isNextButtonActive={!!selectedAnswer} />}
    >
      <StepsHeader question={question} amountOfSteps={props.amountOfSteps} />
      <View
        role="radiogroup"
        style={{ marginTop: VerticalSpacing.xl, gap: vrem(shortSeparator ? 6 : 12) }}
      >
        {answersList.map((answer) => (
          <AnswerComponent
            key={answer.value}
            answer={answer}
            selectedAnswer={selectedAnswer}
            onSelectAnswer={props.onSelectAnswer}
            // A choice made while the answer is on its way would be shown, and never sent.
            disabled={next.isLoading}
          />
        ))}
      </View>
    </StepPage>
  )
}
