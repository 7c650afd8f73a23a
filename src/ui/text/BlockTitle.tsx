import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { sideDashboardPadding } from '../theme/spacing'
import { entireScreenWidth, rem } from '../theme/units'
import { LocalisedText } from './LocalisedText'

type Props = {
  label: TranslationKey
  options?: TextOptions
  /** The styles of the tags "style1", "style2" and so on. */
  externalBindingStyles?: StyleProp<TextStyle>[]
  containerStyle?: StyleProp<ViewStyle>
}

/** The title above a block of the home screen. */
export const BlockTitle = ({ label, options, externalBindingStyles, containerStyle }: Props) => (
  <View style={[styles.container, containerStyle]}>
    <LocalisedText
      translationKey={label}
      options={options}
      externalBindingStyles={externalBindingStyles}
      typography="descriptionSemiBold"
      textAlign="left"
      role="heading"
    />
  </View>
)

const styles = StyleSheet.create({
  container: {
    width: entireScreenWidth,
    marginBottom: rem(10),
    paddingHorizontal: sideDashboardPadding + rem(1),
  },
})
