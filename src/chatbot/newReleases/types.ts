export type NewReleaseMessage = {
  id: string | number
  /** A translation key, or a finished text; so is the text of the button. */
  content: string
  buttonText?: string | null
  /** "Feedback" asks for the user's opinion. */
  type?: string | null
}

export type GroupedMessage = NewReleaseMessage & {
  /** The place in its group, from 0. */
  order: number
  /** This and the group's number mark the message whose button ends a group. */
  isLast?: true
  groupOrder?: number
}

export type MessageGroups = GroupedMessage[][]
