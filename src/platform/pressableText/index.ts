import type { LinkKeys, PressableText } from './types'

export const pressableText: PressableText = (press) => ({ role: 'link', onPress: press })

/** Phones press links by keyboard themselves. */
export const linkKeys: LinkKeys = () => ({})
