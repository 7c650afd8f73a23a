import type { MessageGroups, NewReleaseMessage } from './types'

/** Each button ends a group, and has a group to reveal after it, if only an empty one. */
export function groupMessages(messages: NewReleaseMessage[]) {
  const groups: MessageGroups = [[]]
  for (const message of messages) {
    const groupOrder = groups.length - 1
    const group = groups[groupOrder]
    const ending = message.buttonText ? ({ isLast: true, groupOrder } as const) : undefined
    group.push({ ...message, order: group.length, ...ending })
    if (ending) groups.push([])
  }
  return groups
}
