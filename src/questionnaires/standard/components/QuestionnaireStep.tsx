import { useLayoutEffect } from 'react'

import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { useStepShield } from '@/ui/touch/useStepShield'
import { amountOfStepsOf, getQuestionnaireLastIndex } from '../registry'
import type { QuestionnaireScheme, Step, StepProps } from '../types'
import { EQ5DHealthToday } from './EQ5DHealthToday'
import { HealthTodayDescription } from './HealthTodayDescription'
import { InfoStep } from './InfoStep'
import { SelectAnswer } from './SelectAnswer'
import { ShortAnswer } from './ShortAnswer'
import { TakePart } from './TakePart'
import { Welcome } from './Welcome'

type Props = Omit<StepProps, 'amountOfSteps' | 'isLastStep'> & {
  scheme: QuestionnaireScheme
  currentStep: number
}

function pageOf(step: Step, props: StepProps) {
  switch (step.kind) {
    case 'takePart':
      return <TakePart {...step} {...props} />
    case 'welcome':
      return <Welcome {...step} {...props} />
    case 'question':
      return <SelectAnswer {...step} {...props} />
    case 'gradedQuestion':
      return <SelectAnswer {...step} {...props} AnswerComponent={ShortAnswer} shortSeparator />
    case 'info':
      return <InfoStep {...step} {...props} />
    case 'healthTodayDescription':
      return <HealthTodayDescription {...props} />
    case 'healthToday':
      return <EQ5DHealthToday {...step} {...props} />
  }
}

/** The page of a questionnaire's current step; nothing for a step that it does not have. */
export function QuestionnaireStep({ scheme, currentStep, ...props }: Props) {
  const step = scheme[currentStep]
  useStepShield(step)
  useLayoutEffect(() => {
    if (step) animateNextLayout('CustomOpacityLayout')
  }, [step])

  if (!step) return null
  return pageOf(step, {
    ...props,
    amountOfSteps: amountOfStepsOf(scheme),
    isLastStep: currentStep === getQuestionnaireLastIndex(scheme),
  })
}
