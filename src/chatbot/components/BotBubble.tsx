import { StyleSheet, View } from 'react-native'
import type { ViewProps } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { rem } from '@/ui/theme/units'

export const BUBBLE_ELEVATION = 3

/** The last of several bubbles has the tail. */
type Props = ViewProps & { hasTail?: boolean }

/** What the bot says; its children are paragraphs. */
export const BotBubble = ({ hasTail = true, style, ...viewProps }: Props) => (
  <View style={[styles.bubble, hasTail && styles.withTail, style]} {...viewProps} />
)

const styles = StyleSheet.create({
  bubble: {
    ...elevationShadowStyle(BUBBLE_ELEVATION, appColors.primary_blueOpaque),
    width: '80%',
    gap: rem(16),
    marginTop: rem(10),
    padding: rem(15),
    borderRadius: rem(10),
    backgroundColor: appColors.background_white,
  },
  withTail: { marginTop: rem(15), marginBottom: rem(10), borderBottomLeftRadius: 0 },
})
