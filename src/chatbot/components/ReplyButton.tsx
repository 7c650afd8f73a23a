import { StyleSheet, TouchableOpacity } from 'react-native'

import type { TextOptions } from '@/i18n/types'
import { PRESS_WINDOW } from '@/ui/buttons/PrimaryButton'
import { useThrottle } from '@/ui/buttons/useThrottle'
import { keyOrText } from '@/ui/text/keyOrText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { ChatText } from './ChatText'

type Props = {
  /** A translation key, or a finished text. */
  label: string
  options?: TextOptions
  isChosen?: boolean
  disabled?: boolean
  onPress: () => void
}

export const ReplyButton = ({ label, options, isChosen = false, disabled, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    // Phones tell that a button is selected; a browser allows no such mark on one.
    accessibilityState={{ selected: isChosen }}
    disabled={disabled}
    onPress={useThrottle(onPress, PRESS_WINDOW)}
    style={[styles.pill, isChosen && styles.chosen, disabled && styles.disabled]}
  >
    <ChatText
      {...keyOrText(label)}
      options={options}
      color={isChosen ? 'primary_white' : 'primary_purple'}
      textAlign="center"
    />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    justifyContent: 'center',
    minWidth: rem(80),
    minHeight: 44,
    paddingVertical: rem(10),
    paddingHorizontal: rem(15),
    borderWidth: 1,
    borderRadius: rem(25),
    borderColor: appColors.primary_purple,
    backgroundColor: appColors.background_white,
  },
  chosen: { backgroundColor: appColors.primary_purple },
  disabled: { opacity: 0.5 },
})
