import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { ItemPicture } from '../../daily/cards/ItemPicture'
import type { PicturedType } from '../../daily/cards/ItemPicture'

/** What a modal is about, under the picture that its card has. */
export const LogHeading = ({ type, ...text }: LocalisedTextProps & { type: PicturedType }) => (
  <View style={styles.heading}>
    <ItemPicture size={rem(52)} type={type} />
    <LocalisedText {...text} typography="h1" role="heading" textAlign="center" />
  </View>
)

const styles = StyleSheet.create({ heading: { alignItems: 'center', gap: Spacing.s } })
