import Check from 'lucide-react-native/icons/check'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { NativeScrollEvent, StyleProp, TextStyle, ViewStyle } from 'react-native'

import { ChoiceArea } from '../inputs/ChoiceArea'
import { Separator } from '../screen/Separator'
import { keyOrText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'
import { idOf, titleOf } from './items'
import type { DropdownId, DropdownItem } from './items'
import { dropdownTexts } from './texts'

type Props<Id extends DropdownId> = {
  items: readonly DropdownItem<Id>[]
  selectedIds: readonly Id[]
  onPick: (id: Id) => void
  multiSelect: boolean
  showSelectedCheckMark: boolean
  selectedItemStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  testID?: string
}

const HEIGHT = rem(400)
// Long lists are drawn as far as somebody scrolls, so that they open at once.
const ROWS_AT_A_TIME = 40

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - layoutMeasurement.height < HEIGHT

/** The unfolded choices. */
export function DropdownList<Id extends DropdownId>(props: Props<Id>) {
  const { items, selectedIds, onPick, testID = '' } = props
  const [rows, setRows] = useState(ROWS_AT_A_TIME)

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      onScroll={({ nativeEvent }) => {
        if (rows < items.length && isNearEnd(nativeEvent)) setRows(rows + ROWS_AT_A_TIME)
      }}
      scrollEventThrottle={50}
      style={[styles.list, props.style]}
    >
      {items.slice(0, rows).map((item, index) => {
        const id = idOf(item)
        const isSelected = selectedIds.includes(id)
        return (
          <View key={index}>
            <ChoiceArea
              isChosen={isSelected}
              onPress={() => onPick(id)}
              role={props.multiSelect ? 'checkbox' : 'radio'}
              style={styles.row}
              testID={testID && `${testID}${id}`}
            >
              <LocalisedText
                {...keyOrText(String(titleOf(item)))}
                style={[dropdownTexts.main, styles.title, isSelected && props.selectedItemStyle]}
              />
              {isSelected && props.showSelectedCheckMark && (
                <Check color={appColors.primary_blue} size={20} />
              )}
            </ChoiceArea>
            <Separator />
          </View>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { maxHeight: HEIGHT, marginBottom: rem(22) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    minHeight: 44,
    paddingVertical: rem(10),
  },
  title: { flex: 1 },
})
