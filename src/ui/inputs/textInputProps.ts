import type { ReactNode } from 'react'
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import type { AppColor } from '../theme/colors'
import type { Mask } from './mask'

export type CustomTextInputProps = Omit<TextInputProps, 'placeholder' | 'placeholderTextColor'> & {
  placeholder?: TranslationKey
  placeholderOptions?: TextOptions
  placeholderTextColor?: AppColor
  /** The name above the frame. */
  inputName?: TranslationKey
  inputNameOptions?: TextOptions
  nameTextColor?: AppColor
  fieldNameStyle?: StyleProp<TextStyle>
  /** Cleans each new text before it is handed on; without a result the text stays as typed. */
  transform?: (text: string) => string | undefined
  /** A button or a picture at the right of the frame; a field of hidden text has its eye there. */
  rightButton?: ReactNode
  rightButtonTestID?: string
  /** Greyed, and without input; `editable` alone keeps the normal look. */
  disabled?: boolean
  /** A translation key, or a finished text; any text puts the field in its error state. */
  error?: string
  /** When false, only the border tells of an error. */
  enableErrorHandling?: boolean
  /** Formats the text as it is typed; the owner gets and gives the typed characters only. */
  mask?: Mask
  /** A small text in the lower right corner, such as a count of characters. */
  infoLabel?: string
  /** The smallest and the largest height of a field of several lines. */
  multilineBaseHeight?: number
  maxInputHeightThreshold?: number
  containerStyle?: StyleProp<ViewStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
}
