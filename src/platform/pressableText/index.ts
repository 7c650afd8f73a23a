import type { PressableText } from './types'

export const pressableText: PressableText = (press) => ({ role: 'link', onPress: press })
