import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { cardFrame } from '@/ui/cards/cardFrame'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

/** A small likeness of a part of the app. The words beside it tell the same. */
export const Miniature = ({ children }: PropsWithChildren) => (
  <View aria-hidden style={[cardFrame.card, styles.screen]}>
    {children}
  </View>
)

/** Part of the picture, so it does not grow with the phone's text size. */
export const MiniatureText = ({ height, ...text }: LocalisedTextProps & { height: number }) => (
  <LocalisedText
    {...text}
    allowFontScaling={false}
    style={{ fontSize: rem(height), lineHeight: rem(1.4 * height) }}
  />
)

/** The ring around what is to be pressed, and the room for it around all else. */
export const ring = (isMarked: boolean) => ({
  borderWidth: 2,
  borderColor: isMarked ? appColors.primary_plum : appColors.background_transparent,
})

const styles = StyleSheet.create({
  screen: { backgroundColor: appColors.background_purple_3 },
})
