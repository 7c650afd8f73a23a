import { StyleSheet, TouchableOpacity } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import type { Typography } from '../theme/typography'
import { rem } from '../theme/units'
import { allowRepetition } from '../touch/hastyPresses'
import { ButtonContent } from './ButtonContent'
import type { TitleAccessories } from './ButtonContent'
import { buttonFrame } from './buttonFrame'
import { PRESS_WINDOW } from './PrimaryButton'
import { useThrottle } from './useThrottle'

type Props = TitleAccessories & {
  title: TranslationKey
  onPress?: () => void
  isActive?: boolean
  /** It is often pressed several times on purpose, such as to go back some steps. */
  isRepeatable?: boolean
  typography?: Typography
  externalStyles?: StyleProp<ViewStyle>
  externalTextStyles?: StyleProp<TextStyle>
  testID?: string
}

/** The outlined button for the second action beside a filled one, such as the way back. */
export function OutlineButton({
  title,
  onPress,
  isActive = true,
  isRepeatable = false,
  typography = 'descriptionSemiBold',
  leftTitleAccessory,
  rightTitleAccessory,
  externalStyles,
  externalTextStyles,
  testID,
}: Props) {
  const pressOnce = useThrottle(onPress, PRESS_WINDOW)
  const pressAgain = () => {
    allowRepetition()
    onPress?.()
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!isActive}
      onPress={isRepeatable ? pressAgain : pressOnce}
      style={[buttonFrame, styles.outline, !isActive && styles.dimmed, externalStyles]}
      testID={testID}
    >
      <ButtonContent
        leftTitleAccessory={leftTitleAccessory}
        rightTitleAccessory={rightTitleAccessory}
      >
        <LocalisedText
          translationKey={title}
          typography={typography}
          textAlign="center"
          style={[styles.title, !isActive && styles.dimmedTitle, externalTextStyles]}
        />
      </ButtonContent>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  outline: { borderColor: appColors.primary_blue, borderWidth: rem(1) },
  title: { flexShrink: 1, marginHorizontal: rem(10) },
  dimmed: { opacity: 0.5 },
  dimmedTitle: { opacity: 0.2 },
})
