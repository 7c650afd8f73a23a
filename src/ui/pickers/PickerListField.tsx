import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { useLocale } from '@/i18n/useLocale'
import { MultiSelectItem } from '../inputs/MultiSelectItem'
import { findTitle } from './options'
import { PickerField } from './PickerField'
import type { PickerFieldProps } from './PickerField'
import { PickerListSheet } from './PickerListSheet'
import type { PickerListSheetContentProps } from './PickerListSheetContent'
import type { OpeningReports } from './reportOpening'

export type PickerListFieldProps = PickerListSheetContentProps &
  OpeningReports &
  Omit<PickerFieldProps, 'value' | 'transform'> & {
    /** Changes the shown title of a single choice. */
    transform?: (title: string) => string | undefined
  }

/**
 * A field to choose one entry of a list, or any number of them. The choice belongs to its user:
 * `onSelectItem` tells of a pressed row and of a removed entry.
 */
export function PickerListField({
  data,
  selectedItemsIds,
  onSelectItem,
  title,
  subtitle,
  multiselect = false,
  enableSearch,
  animatedSelect,
  transform,
  onFocus,
  onBlur,
  testID = '',
  ...fieldProps
}: PickerListFieldProps) {
  useLocale()
  const sheet = useRef<BottomSheetModal>(null)
  const chosenTitle = multiselect ? undefined : findTitle(data, selectedItemsIds[0])

  return (
    <View>
      <PickerField
        {...fieldProps}
        isEmpty={data.length === 0}
        onPress={() => sheet.current?.present()}
        testID={testID}
        value={chosenTitle && (transform?.(chosenTitle) ?? chosenTitle)}
      />
      {multiselect && selectedItemsIds.length > 0 && (
        <View style={styles.chips}>
          {selectedItemsIds.map((id) => (
            <MultiSelectItem
              key={id}
              title={findTitle(data, id) ?? String(id)}
              onRemove={() => onSelectItem(id)}
              testID={testID && `${testID}_${id}`}
            />
          ))}
        </View>
      )}
      <PickerListSheet
        ref={sheet}
        {...{ data, selectedItemsIds, onSelectItem, title, subtitle, multiselect }}
        {...{ enableSearch, animatedSelect, onFocus, onBlur, testID }}
      />
    </View>
  )
}

const styles = StyleSheet.create({ chips: { alignItems: 'flex-start', gap: 8, marginTop: 8 } })
