import type { Mood } from '../pictures/Face'

/** From where to where on the scale, both included, the cursor shows a face. */
type Band = { from: number; to: number; mood: Mood }

const cursorIcons = {
  feelings: [
    { from: 0, to: 0.2, mood: 5 },
    { from: 0.21, to: 0.4, mood: 4 },
    { from: 0.41, to: 0.6, mood: 3 },
    { from: 0.61, to: 0.8, mood: 2 },
    { from: 0.81, to: 1, mood: 1 },
  ],
  symptoms: [
    { from: 0, to: 0.009, mood: 2 },
    { from: 0.01, to: 0.25, mood: 3 },
    { from: 0.26, to: 0.5, mood: 4 },
    { from: 0.51, to: 1, mood: 5 },
  ],
} satisfies Record<string, Band[]>

export type CursorIconsSet = keyof typeof cursorIcons

/** The face of the cursor at a position from 0 to 1; between two bands it has none. */
export const findCursorMood = (set: CursorIconsSet, position: number) =>
  cursorIcons[set].find(({ from, to }) => from <= position && position <= to)?.mood
