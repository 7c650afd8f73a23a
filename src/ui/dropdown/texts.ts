import { StyleSheet } from 'react-native'

import { textSize } from '../theme/typography'

/** The type of a dropdown's texts, between the sizes of running text. */
export const dropdownTexts = StyleSheet.create({
  main: { fontSize: textSize(16) },
  small: { fontSize: textSize(14) },
  dimmed: { opacity: 0.5 },
})
