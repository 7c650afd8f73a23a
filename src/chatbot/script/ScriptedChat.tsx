import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useStepShield } from '@/ui/touch/useStepShield'
import { AnythingElseContainer } from '../anythingElse/AnythingElseContainer'
import { ChatScroll, ChatTurn } from '../components/ChatScroll'
import { getAnswers } from '../selectors'
import type { WithChatBot } from '../types'
import { choose, isChosen } from './choose'
import { StepOptions } from './StepOptions'
import { StepSpeech } from './StepSpeech'
import type { Extras } from './StepSpeech'
import type { Option, Script } from './types'

type Props<Extra extends string> = {
  script: Script<Extra>
  extras: Extras<NoInfer<Extra>>
  firstStep?: number
}

/** Plays a script: a conversation that grows by a step with each choice. */
export function ScriptedChat<Extra extends string>({
  script,
  extras,
  firstStep = 0,
}: Props<Extra>) {
  const dispatch = useDispatch()
  const answers = useSelector((state: WithChatBot) => getAnswers(state, script.record))
  const [shownSteps, setShownSteps] = useState([firstStep])
  useStepShield(shownSteps)
  const conversation = { script, shownSteps, answers }

  const onOptionPress = (option: Option, position: number) => {
    const outcome = choose(option, position, conversation)
    setShownSteps(outcome.shownSteps)
    outcome.actions.forEach((action) => dispatch(action))
  }

  const drawStep = (step: Script<Extra>['steps'][number], position: number) =>
    step === 'anythingElse' ? (
      <AnythingElseContainer />
    ) : (
      <StepSpeech says={step.says} extras={extras}>
        <StepOptions
          options={step.arrange?.(step.options, answers) ?? step.options}
          isChosen={(option) => isChosen(option, position, conversation)}
          onPress={(option) => onOptionPress(option, position)}
        />
      </StepSpeech>
    )

  return (
    <ChatScroll>
      {shownSteps.map((number, position) => (
        <ChatTurn key={`${position}:${number}`}>
          {drawStep(script.steps[number], position)}
        </ChatTurn>
      ))}
    </ChatScroll>
  )
}
