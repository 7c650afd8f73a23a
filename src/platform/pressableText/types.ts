import type { TextProps } from 'react-native'

/** The properties of a text inside another text that is pressed like a link. */
export type PressableText = (press: () => void) => TextProps
