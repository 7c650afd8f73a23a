import { rem, vrem } from './units'

const Size = { none: 0, xs: 5, s: 10, m: 15, l: 20, xl: 25, xxl: 30, xxxl: 35 }

type Steps = Record<keyof typeof Size, number>

const scaled = (scale: (size: number) => number) =>
  Object.fromEntries(Object.entries(Size).map(([step, size]) => [step, scale(size)])) as Steps

/** Horizontal gaps; `screenX` is the space at the sides of a screen. */
export const Spacing = { ...scaled(rem), screenX: '8%' as const }
/** The space at the sides of the home screen's blocks. */
export const sideDashboardPadding = rem(24)
/** The gap between the cards of a carousel. */
export const carouselItemSpacer = rem(12)
/** Vertical gaps. */
export const VerticalSpacing = scaled(vrem)

/** How far above the keyboard a focused field is kept, so that its error shows too. */
export const defaultScrollPadding = vrem(85)
