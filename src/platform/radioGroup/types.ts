import type { ViewProps } from 'react-native'

/** The properties of the view around radios that each keep to themselves whether they are chosen. */
export type RadioGroup = ViewProps
