import type { TextProps } from 'react-native'

/** The properties of a text inside another text that is pressed like a link. */
export type PressableText = (press: () => void) => TextProps

/** What a control that is a link needs besides `onPress`, so that the keyboard presses it too. */
export type LinkKeys = (press: () => void) => object
