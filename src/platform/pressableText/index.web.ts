import type { LinkKeys, PressableText } from './types'

/** A browser presses only links that have an address; the app's own have none. */
export const linkKeys: LinkKeys = (press) => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key === 'Enter' && !event.repeat) press()
  },
})

/** A browser's keys reach a text only when it says so. */
export const pressableText: PressableText = (press) => ({
  role: 'link',
  tabIndex: 0,
  onPress: press,
  ...linkKeys(press),
})
