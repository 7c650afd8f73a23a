import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { View } from 'react-native'

import { useLocale } from '@/i18n/useLocale'
import { findTitle } from './options'
import { PickerField } from './PickerField'
import type { PickerFieldProps } from './PickerField'
import { PickerWheelSheet } from './PickerWheelSheet'
import type { PickerWheelSheetProps } from './PickerWheelSheet'

export type PickerWheelFieldProps = PickerWheelSheetProps & Omit<PickerFieldProps, 'value'>

/** A field to choose one entry of a short list on a wheel. The choice belongs to its user. */
export function PickerWheelField({
  data,
  selectedItemId,
  onSelectItem,
  title,
  onFocus,
  onBlur,
  testID = '',
  ...fieldProps
}: PickerWheelFieldProps) {
  useLocale()
  const sheet = useRef<BottomSheetModal>(null)
  return (
    <View>
      <PickerField
        {...fieldProps}
        isEmpty={data.length === 0}
        onPress={() => sheet.current?.present()}
        testID={testID}
        value={findTitle(data, selectedItemId ?? undefined)}
      />
      <PickerWheelSheet
        ref={sheet}
        {...{ data, selectedItemId, onSelectItem, title, onFocus, onBlur, testID }}
      />
    </View>
  )
}
