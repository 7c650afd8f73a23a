import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { AnythingElseContainer } from '../anythingElse/AnythingElseContainer'
import { ChatScroll } from '../components/ChatScroll'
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
  script: { record, steps },
  extras,
  firstStep = 0,
}: Props<Extra>) {
  const dispatch = useDispatch()
  const answers = useSelector((state: WithChatBot) => getAnswers(state, record))
  const [shownSteps, setShownSteps] = useState([firstStep])

  const onOptionPress = (option: Option, step: number) => {
    const outcome = choose(option, step, { flow: record, shownSteps, answers })
    setShownSteps(outcome.shownSteps)
    outcome.actions.forEach((action) => dispatch(action))
  }

  // A greeting that grows, by what an answer brings, must not scroll away unread.
  const isAtGreeting = shownSteps.length === 1

  return (
    <ChatScroll tolerance={isAtGreeting ? Infinity : 0}>
      {shownSteps.map((number, position) => {
        const step = steps[number]
        const key = `${position}:${number}`
        if (step === 'anythingElse') return <AnythingElseContainer key={key} />
        return (
          <StepSpeech key={key} says={step.says} extras={extras}>
            <StepOptions
              options={step.arrange?.(step.options, answers) ?? step.options}
              isStrip={step.isStrip}
              isChosen={(option) => isChosen(option, number, answers)}
              onPress={(option) => onOptionPress(option, number)}
            />
          </StepSpeech>
        )
      })}
    </ChatScroll>
  )
}
