import { StyleSheet } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

export const logIconSize = rem(18)
export const ITEM_PICTURE_SIZE = rem(36)
const CARD_PADDING = rem(14)

/** From a card's edge to the line on which the marks and the pictures of all rows stand. */
export const LINE_POSITION = CARD_PADDING + ITEM_PICTURE_SIZE / 2

export const cardStyles = StyleSheet.create({
  frame: {
    backgroundColor: appColors.background_white,
    borderColor: appColors.border_gray_2,
    borderRadius: rem(16),
    borderWidth: 1,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', gap: rem(10), paddingHorizontal: CARD_PADDING },
})
