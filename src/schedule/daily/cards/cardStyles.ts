import { StyleSheet } from 'react-native'

import { CARD_PADDING } from '@/ui/cards/cardFrame'
import { rem } from '@/ui/theme/units'

export const logIconSize = rem(18)
export const ITEM_PICTURE_SIZE = rem(36)

/** From a card's edge to the line on which the marks and the pictures of all rows stand. */
export const LINE_POSITION = CARD_PADDING + ITEM_PICTURE_SIZE / 2

export const cardStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(10), paddingHorizontal: CARD_PADDING },
})
