import { StyleSheet } from 'react-native'

import { Spacing } from './spacing'
import { rem } from './units'

/** For the card of a modal. */
export const modalContainer = StyleSheet.create({
  content: { paddingVertical: Spacing.xxl },
  /** For words that reach the card's right edge. */
  belowCloseButton: { paddingTop: rem(50), paddingBottom: Spacing.xxl },
  /** A link at the end brings room of its own. */
  endsInLink: { paddingBottom: Spacing.m },
})
