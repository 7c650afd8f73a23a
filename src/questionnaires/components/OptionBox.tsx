import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import type { Typography } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'

/** The shape of a box that takes a whole line. */
export const longBox: ViewStyle = {
  minHeight: 50,
  paddingHorizontal: Spacing.s,
  paddingVertical: Spacing.xs,
}

type Props = {
  text: string
  isSelected: boolean
  onPress: () => void
  disabled: boolean
  typography?: Typography
  accessibilityLabel?: string
  style: StyleProp<ViewStyle>
  testID?: string
}

/** What is pressed to choose an answer; it is filled while it is the chosen one. */
export const OptionBox = ({
  text,
  isSelected,
  typography = 'description',
  style,
  ...pressable
}: Props) => (
  <ChoiceArea
    {...pressable}
    isChosen={isSelected}
    role="radio"
    style={[styles.box, isSelected && styles.selected, style]}
  >
    <LocalisedText
      verbatim={text}
      typography={typography}
      color={isSelected ? 'primary_white' : 'primary_blue'}
      textAlign="center"
    />
  </ChoiceArea>
)

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    borderRadius: rem(12),
    borderCurve: 'continuous',
    borderWidth: 1,
    borderColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
  },
  selected: { borderColor: appColors.primary_plum, backgroundColor: appColors.primary_plum },
})
