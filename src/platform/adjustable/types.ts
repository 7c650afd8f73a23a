import type { ViewProps } from 'react-native'

/** The properties that let a slider be moved without dragging it, by steps of its value. */
export type Adjustable = (largeStep: number, move: (steps: number) => void) => ViewProps

/** The properties that have a screen reader say a slider's value in words. */
export type ValueInWords = (
  words: string,
  place: { value: number; min: number; max: number },
) => ViewProps
