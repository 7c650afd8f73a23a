import type { AskingForMore } from './types'

/** A browser reports no fling. */
export const askingForMore: AskingForMore = (ask) => ({
  onEndReached: ask,
  onEndReachedThreshold: 0.5,
})
