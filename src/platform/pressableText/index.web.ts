import type { PressableText } from './types'

/** A browser's keys reach a text only when it says so. */
export const pressableText: PressableText = (press) => {
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key === 'Enter') press()
  }
  const link = { role: 'link' as const, tabIndex: 0 as const, onPress: press, onKeyDown }
  return link
}
