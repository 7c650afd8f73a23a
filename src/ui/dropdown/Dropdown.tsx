import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

import { useLocale } from '@/i18n/useLocale'
import { MultiSelectItem } from '../inputs/MultiSelectItem'
import { AlertText } from '../text/AlertText'
import { keyOrText, shownText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { rem } from '../theme/units'
import { DropdownHeader } from './DropdownHeader'
import { DropdownList } from './DropdownList'
import { DropdownSearch } from './DropdownSearch'
import { getSelectedValueTitle } from './items'
import type { DropdownId, DropdownItem } from './items'
import { dropdownTexts } from './texts'

export type DropdownLook = {
  /** Names the choice: a translation key, or a finished text. */
  placeholder?: string
  /** Asks for a choice while there is none; otherwise only the placeholder stands there. */
  showPrompt?: boolean
  showSelectedCheckMark?: boolean
  /** Several choices may end with none. */
  isOptional?: boolean
  /** A translation key, or a finished text. */
  error?: string
  disabled?: boolean
  selectedItemStyle?: StyleProp<TextStyle>
  externalContainerStyles?: StyleProp<ViewStyle>
  externalListStyles?: StyleProp<ViewStyle>
  externalErrorStyles?: StyleProp<ViewStyle>
  testID?: string
}

type Props<Id extends DropdownId> = DropdownLook & {
  items: readonly DropdownItem<Id>[]
  /** The items that the search leaves. */
  foundItems: readonly DropdownItem<Id>[]
  selectedIds: readonly Id[]
  multiSelect: boolean
  isExpanded: boolean
  onToggle: () => void
  onPick: (id: Id) => void
  /** The text of the search, where the list has one. */
  query?: string
  onSearch: (query: string) => void
}

/** A choice that unfolds its list in place. */
export function Dropdown<Id extends DropdownId>({
  placeholder = '',
  showPrompt = true,
  showSelectedCheckMark = true,
  isOptional = false,
  error,
  disabled = false,
  items,
  selectedIds,
  multiSelect,
  isExpanded,
  onToggle,
  onPick,
  query,
  testID,
  ...props
}: Props<Id>) {
  useLocale()
  const name = shownText(placeholder)
  const hasSelection = selectedIds.length > 0
  const isOneSelected = hasSelection && !multiSelect

  return (
    <View style={[disabled && styles.disabled, props.externalContainerStyles]}>
      <LocalisedText
        verbatim={isOneSelected ? name : ' '}
        color={error ? 'accent_redAlert' : 'primary_blue'}
        style={[dropdownTexts.small, !error && dropdownTexts.dimmed]}
      />
      {isExpanded && query !== undefined ? (
        <DropdownSearch
          name={name}
          query={query}
          onSearch={props.onSearch}
          multiSelect={multiSelect}
          isDone={hasSelection || isOptional}
          hasError={!!error}
          onFold={onToggle}
          testID={testID}
        />
      ) : (
        <DropdownHeader
          name={name}
          hasSelection={hasSelection}
          selectedTitle={
            isOneSelected ? shownText(getSelectedValueTitle(items, selectedIds[0])) : undefined
          }
          showPrompt={showPrompt}
          isExpanded={isExpanded}
          disabled={disabled}
          hasError={!!error}
          onPress={onToggle}
          testID={testID}
        />
      )}
      {isExpanded ? (
        <DropdownList
          items={props.foundItems}
          selectedIds={selectedIds}
          onPick={onPick}
          multiSelect={multiSelect}
          showSelectedCheckMark={showSelectedCheckMark}
          selectedItemStyle={props.selectedItemStyle}
          style={props.externalListStyles}
          testID={testID}
        />
      ) : (
        <>
          {multiSelect && hasSelection && (
            <View style={styles.chips}>
              {selectedIds.map((id) => (
                <MultiSelectItem
                  key={id}
                  title={shownText(getSelectedValueTitle(items, id) || id)}
                  onRemove={() => onPick(id)}
                />
              ))}
            </View>
          )}
          <View style={[styles.error, props.externalErrorStyles]}>
            {error && (
              <AlertText
                {...keyOrText(error)}
                color="accent_redAlert"
                style={dropdownTexts.small}
              />
            )}
          </View>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(8), marginTop: rem(10) },
  error: { minHeight: rem(18), marginTop: rem(4) },
})
