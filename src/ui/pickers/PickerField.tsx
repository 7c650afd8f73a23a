import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { Pressable, StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { CustomTextInput } from '../inputs/CustomTextInput'
import { defaultTopMargin } from '../inputs/inputSizes'
import type { CustomTextInputProps } from '../inputs/textInputProps'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

export type PickerFieldProps = Omit<CustomTextInputProps, 'onFocus' | 'onBlur'> & {
  /** The label above the field. */
  fieldName?: TranslationKey
}

type Props = PickerFieldProps & {
  onPress: () => void
  /** Nothing can be picked, though the field is not greyed. */
  isEmpty: boolean
  inputTestID?: string
}

/** A field that shows what was picked and opens its picker when pressed. */
export function PickerField({
  fieldName,
  value = '',
  placeholder,
  disabled = false,
  isEmpty,
  onPress,
  accessibilityLabel,
  containerStyle,
  testID,
  inputTestID = testID && `${testID}Input`,
  ...inputProps
}: Props) {
  const name = accessibilityLabel ?? (fieldName && I18n.t(fieldName, inputProps.inputNameOptions))
  const shown = value || (placeholder && I18n.t(placeholder))

  return (
    <View style={[styles.field, containerStyle]}>
      <CustomTextInput
        aria-hidden
        caretHidden
        containerStyle={styles.input}
        disabled={disabled}
        editable={false}
        inputName={fieldName}
        placeholder={placeholder}
        rightButton={
          !disabled && (
            <ChevronDown color={appColors.primary_blue} size={rem(22)} style={styles.arrow} />
          )
        }
        selection={START}
        tabIndex={-1}
        testID={inputTestID}
        value={value}
        {...inputProps}
      />
      <Pressable
        accessibilityLabel={[name, shown].filter(Boolean).join(', ')}
        accessibilityRole="button"
        disabled={disabled || isEmpty}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
        testID={testID && `${testID}Field`}
      />
    </View>
  )
}

// A long title shows its beginning.
const START = { start: 0, end: 0 }

const styles = StyleSheet.create({
  field: { marginTop: defaultTopMargin },
  input: { marginTop: 0 },
  arrow: { marginLeft: rem(8) },
})
