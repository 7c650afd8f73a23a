import type { Action } from 'redux'

import { resetChatBotDataFromIndex, setChatBotData } from '../actions'
import { reportsOfOpening } from '../events'
import type { AnswerRecordName, Answers } from '../types'
import type { Option } from './types'

type Conversation = { flow: AnswerRecordName; shownSteps: number[]; answers: Answers }

export const isChosen = ({ topicId, label }: Option, step: number, answers: Answers) =>
  topicId === undefined && answers[step] === label

/** The steps on show after a press on an option of a step, and the actions that record it. */
export function choose(
  option: Option,
  step: number,
  { flow, shownSteps, answers }: Conversation,
): { shownSteps: number[]; actions: Action[] } {
  if (isChosen(option, step, answers)) return { shownSteps, actions: [] }

  const fieldName = String(option.topicId ?? step)
  const wasAnswered = !!answers[fieldName]
  const changesReply = wasAnswered && option.topicId === undefined
  const lastKept = changesReply ? shownSteps.indexOf(step) : shownSteps.length - 1
  return {
    shownSteps: [...shownSteps.slice(0, lastKept + 1), option.leadsTo],
    actions: [
      ...reportsOfOpening(option.label),
      ...(wasAnswered ? [resetChatBotDataFromIndex({ flow, index: lastKept })] : []),
      setChatBotData({ flow, fieldName, fieldValue: option.label }),
    ],
  }
}
