/*
 * Shows a card with an icon, a message and a retry link in one row. Without a text of its own it
 * falls back to the general message that loading failed.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { RetryLink } from '../buttons/RetryLink'
import { CARD_PADDING, cardFrame } from '../cards/cardFrame'
import { AlertText } from '../text/AlertText'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

/**
 * Includes the props of RetryLink, so callers must give whatever that link requires; all but text,
 * options and style are passed on to it.
 */
type Props = ComponentProps<typeof RetryLink> & {
  text?: TranslationKey
  options?: TextOptions
  style?: StyleProp<ViewStyle>
}

/** Stands where something could not be fetched, which must not pass for there being nothing. */
export const LoadFailure = ({ text, options, style, ...retry }: Props) => (
  <View style={[cardFrame.card, cardFrame.row, styles.card, style]} testID="loadFailure">
    <CloudOff color={appColors.primary_purple} size={rem(22)} />
    <AlertText
      translationKey={text ?? 'app.general.errors.notLoaded'}
      options={options}
      typography="smallDescription"
      style={cardFrame.text}
    />
    <RetryLink {...retry} />
  </View>
)

/**
 * Stretching keeps the card at full width even in a parent that centres its children. These values
 * come after the shared card styles and so win over them, while the caller's style comes last and
 * wins over both.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', paddingVertical: CARD_PADDING / 2 },
})
