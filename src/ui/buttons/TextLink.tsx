import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { linkKeys } from '@/platform/pressableText'
import { LocalisedText } from '../text/LocalisedText'
import type { AppColor } from '../theme/colors'
import type { Typography } from '../theme/typography'
import { rem } from '../theme/units'
import { PRESS_WINDOW } from './PrimaryButton'
import { useThrottle } from './useThrottle'

type Props = {
  title: TranslationKey
  /** Its name for those who hear it, where the title alone doesn't say what it is about. */
  accessibilityLabel?: string
  /** A button acts; a link, as most of these texts, leads elsewhere. */
  role?: 'link' | 'button'
  options?: TextOptions
  onPress: () => void
  typography?: Typography
  color?: AppColor
  icon?: ReactNode
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A text that leads somewhere, as wide as its words, with room around them for a finger. */
export function TextLink({ role = 'link', onPress, ...props }: Props) {
  const press = useThrottle(onPress, PRESS_WINDOW)
  return (
    <TouchableOpacity
      {...(role === 'link' && !props.disabled && linkKeys(press))}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole={role}
      disabled={props.disabled}
      onPress={press}
      style={[styles.link, props.style]}
      testID={props.testID}
    >
      {props.icon}
      <LocalisedText
        translationKey={props.title}
        options={props.options}
        typography={props.typography ?? 'hyperlink'}
        color={props.color}
        textAlign="center"
        style={props.textStyle}
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: rem(6),
    minHeight: 44,
    minWidth: 44,
  },
})
