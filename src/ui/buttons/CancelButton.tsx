import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { TextLink } from './TextLink'

type Props = {
  onPress: () => void
  label?: TranslationKey | ''
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A text that gives up what a modal or a form began. */
export const CancelButton = ({ onPress, label, containerStyle, textStyle }: Props) => (
  <TextLink
    onPress={onPress}
    role="button"
    style={containerStyle}
    textStyle={textStyle}
    title={label || 'app.general.cancel'}
  />
)
