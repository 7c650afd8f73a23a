import { StyleSheet } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { textSize } from '@/ui/theme/typography'

const styles = StyleSheet.create({
  text: { fontSize: textSize(16), lineHeight: textSize(22) },
  highlight: { fontFamily: RoundSansFont.semiBold, color: appColors.primary_purple },
})

const tagStyles = [styles.highlight]

/** A text of a conversation; its tag "style1" highlights. */
export const ChatText = ({ style, ...props }: LocalisedTextProps) => (
  <LocalisedText externalBindingStyles={tagStyles} style={[styles.text, style]} {...props} />
)
