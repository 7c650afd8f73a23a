import type { Action } from 'redux'

import { resetChatBotDataFromIndex, setChatBotData } from '../actions'
import { reportsOfOpening } from '../events'
import type { Answers } from '../types'
import type { Option, Script } from './types'

type Conversation = { script: Script; shownSteps: number[]; answers: Answers }

/** A chosen reply does nothing, so a step with a single reply must not come back answered. */
function isOnlyWayOn(position: number, { script, shownSteps }: Conversation) {
  const step = script.steps[shownSteps[position]]
  return position === shownSteps.length - 1 && step !== 'anythingElse' && step.options.length === 1
}

const isReplyGiven = ({ topicId, label }: Option, position: number, chat: Conversation) =>
  topicId === undefined &&
  chat.answers[chat.shownSteps[position]] === label &&
  !isOnlyWayOn(position, chat)

/** The reply to a step, or the topic with which the conversation went on from it. */
export const isChosen = (option: Option, position: number, chat: Conversation) =>
  option.topicId === undefined
    ? isReplyGiven(option, position, chat)
    : option.leadsTo === chat.shownSteps[position + 1]

/** The steps on show after a press on an option at a position, and the actions that record it. */
export function choose(
  option: Option,
  position: number,
  chat: Conversation,
): { shownSteps: number[]; actions: Action[] } {
  const { script, shownSteps, answers } = chat
  if (isReplyGiven(option, position, chat)) return { shownSteps, actions: [] }

  const flow = script.record
  const step = shownSteps[position]
  const fieldName = String(option.topicId ?? step)
  const wasAnswered = !!answers[fieldName]
  const changesReply = wasAnswered && answers[fieldName] !== option.label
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
