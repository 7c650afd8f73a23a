import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { CARD_PADDING, cardFrame } from './cardFrame'

type Props = PropsWithChildren<{
  lead?: ReactNode
  mark: ReactNode
  onPress: () => void
  disabled?: boolean
  testID?: string
}>

/** A row of an accordion, below a thin line: what leads it, its texts, and a mark at its end. */
export const AccordionRow = ({ lead, mark, children, ...pressProps }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={[cardFrame.row, styles.row]} {...pressProps}>
    {lead}
    <View style={cardFrame.text}>{children}</View>
    {mark}
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    marginHorizontal: CARD_PADDING,
    paddingHorizontal: 0,
    paddingVertical: rem(10),
    borderTopWidth: 1,
    borderTopColor: appColors.border_gray_2,
  },
})
