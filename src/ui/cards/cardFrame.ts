import { StyleSheet } from 'react-native'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

export const CARD_RADIUS = rem(15)
export const CARD_PADDING = rem(14)

/** The look that all cards share. */
export const cardFrame = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: CARD_RADIUS,
    borderColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
  },
  /** All that the card asks for is done. */
  done: { borderColor: appColors.background_plum_1, backgroundColor: appColors.background_plum_1 },
  /** A badge, a text that takes the free width, and a mark. */
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12), padding: CARD_PADDING },
  text: { flex: 1 },
})
