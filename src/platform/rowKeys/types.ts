import type { View, ViewProps } from 'react-native'

/** Makes a row of buttons one stop of the Tab key, within which arrow keys lead from one to the next. */
export type RowKeys = {
  /** For the row, which is told of each step to the right, or to the left if negative, and of the end. */
  ofRow: (onStep: (steps: number) => void, onLeave: () => void) => ViewProps
  /** For each button; the Tab key stops at one of them. */
  ofButton: (isStop: boolean) => ViewProps
  focus: (button: View | null) => void
}
