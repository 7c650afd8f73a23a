import { BottomSheetFlatList } from '@gorhom/bottom-sheet'
import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '../text/LocalisedText'
import { Spacing, VerticalSpacing } from '../theme/spacing'
import { identityOf, isSelected, searchOptions } from './options'
import type { Identity, PickerOption } from './options'
import { PickerListItem } from './PickerListItem'

type Props = {
  data: readonly PickerOption[]
  searchText: string
  selectedItemsIds: readonly Identity[]
  onSelectItem: (identity: Identity) => void
  multiselect: boolean
  /** Called once a row was picked. */
  onClose?: () => void
  /** The heights of what lies over the list's ends, of which its rows can be scrolled clear. */
  coveredTop: number
  coveredBottom: number
  testID?: string
}

// Enough rows to fill the highest sheet at once.
const FIRST_ROWS = 24
// With the usual 21 a long list is still being drawn when the sheet is first dragged.
const SCREENS_KEPT = 5

// The rows can be drawn a part of a point higher than the title, and would show above it.
const styles = StyleSheet.create({ list: { marginTop: 1 } })

const NothingFound = ({ query }: { query: string }) => (
  <LocalisedText
    translationKey="app.common.searchBar.empty"
    options={{ query }}
    typography="description"
    role="status"
    textAlign="center"
    marginTop={VerticalSpacing.xl}
    style={{ paddingHorizontal: Spacing.screenX }}
  />
)

export function PickerList(props: Props) {
  const { data, searchText, selectedItemsIds, onSelectItem, multiselect, onClose, testID } = props
  return (
    <BottomSheetFlatList
      ListEmptyComponent={searchText ? <NothingFound query={searchText} /> : null}
      ListFooterComponent={<View style={{ height: props.coveredBottom }} />}
      ListHeaderComponent={<View style={{ height: props.coveredTop }} />}
      data={searchOptions(data, searchText)}
      extraData={selectedItemsIds}
      initialNumToRender={FIRST_ROWS}
      keyExtractor={(item, index) => String(identityOf(item) ?? index)}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      renderItem={({ item }) => (
        <PickerListItem
          item={item}
          isSelected={isSelected(item, selectedItemsIds)}
          onClose={onClose}
          onPress={onSelectItem}
          role={multiselect ? 'checkbox' : 'radio'}
          testID={testID}
        />
      )}
      testID={testID && `${testID}List`}
      windowSize={SCREENS_KEPT}
    />
  )
}
