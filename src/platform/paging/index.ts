import type { AskingForMore } from './types'

/** Each fling asks, so that the page is there before the list's end is. */
export const askingForMore: AskingForMore = (ask) => ({ onMomentumScrollBegin: ask })
