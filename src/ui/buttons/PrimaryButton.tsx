import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native'
import type {
  GestureResponderEvent,
  StyleProp,
  TextStyle,
  TouchableOpacityProps,
  ViewStyle,
} from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { ButtonContent } from './ButtonContent'
import type { TitleAccessories } from './ButtonContent'
import { buttonFrame } from './buttonFrame'
import { useThrottle } from './useThrottle'

export const PRESS_WINDOW = 700

export type PrimaryButtonProps = Omit<TouchableOpacityProps, 'children'> &
  TitleAccessories & {
    title?: TranslationKey
    /** A title that is no text of the catalogues. */
    verbatimTitle?: string
    textOptions?: TextOptions
    onPress?: (event: GestureResponderEvent) => void
    isActive?: boolean
    /** When false, an inactive button looks inactive and still takes presses. */
    disableWhenInactive?: boolean
    /** Shows a spinner in place of the title. */
    isLoading?: boolean
    backgroundColorActive?: AppColor
    backgroundColorNotActive?: AppColor
    externalStyles?: StyleProp<ViewStyle>
    externalTitleStyles?: StyleProp<TextStyle>
  }

/** The filled button for the main action of a screen, a step or a modal. */
export function PrimaryButton({
  title,
  verbatimTitle,
  textOptions,
  onPress,
  isActive = true,
  disableWhenInactive = true,
  isLoading = false,
  backgroundColorActive = 'primary_purple',
  backgroundColorNotActive = 'primary_purpleOpaque',
  leftTitleAccessory,
  rightTitleAccessory,
  externalStyles,
  externalTitleStyles,
  ...touchableProps
}: PrimaryButtonProps) {
  const throttledPress = useThrottle(onPress, PRESS_WINDOW)
  const backgroundColor = appColors[isActive ? backgroundColorActive : backgroundColorNotActive]

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      disabled={!isActive && disableWhenInactive}
      onPress={throttledPress}
      style={[buttonFrame, { backgroundColor }, externalStyles]}
      {...touchableProps}
    >
      <ButtonContent
        leftTitleAccessory={leftTitleAccessory}
        rightTitleAccessory={rightTitleAccessory}
        style={[!isActive && styles.dimmed, isLoading && styles.hidden]}
      >
        <LocalisedText
          {...(title ? { translationKey: title } : { verbatim: verbatimTitle })}
          options={textOptions}
          typography="descriptionSemiBold"
          color="primary_white"
          textAlign="center"
          style={[styles.title, externalTitleStyles]}
        />
      </ButtonContent>
      {isLoading && <ActivityIndicator color={appColors.primary_white} style={styles.spinner} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  dimmed: { opacity: 0.5 },
  // The title keeps the button's size, and its name for those who hear it.
  hidden: { opacity: 0 },
  spinner: { position: 'absolute' },
})
