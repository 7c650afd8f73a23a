import { memo } from 'react'
import { StyleSheet } from 'react-native'

import { ChoiceArea } from '../inputs/ChoiceArea'
import { TickBox } from '../inputs/TickBox'
import { shownText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { Spacing } from '../theme/spacing'
import { identityOf } from './options'
import type { Identity, PickerOption } from './options'

type Props = {
  item: PickerOption
  isSelected: boolean
  /** One of several rows may be chosen, or any number of them. */
  role: 'radio' | 'checkbox'
  onPress: (identity: Identity) => void
  onClose?: () => void
  testID?: string
}

const ICON_SIZE = 20

export const PickerListItem = memo(function PickerListItem(props: Props) {
  const { item, isSelected, role, onPress, onClose, testID } = props
  const Icon = item.icon

  const pick = () => {
    const identity = identityOf(item)
    if (identity) onPress(identity)
    onClose?.()
  }
  return (
    <ChoiceArea
      isChosen={isSelected}
      onPress={pick}
      role={role}
      style={styles.row}
      testID={testID && `${testID}ListItem_${item.id ?? item.key}`}
    >
      {role === 'checkbox' && (
        <TickBox activeCheckBoxBackground="primary_purple" isActive={isSelected} />
      )}
      {Icon && <Icon width={ICON_SIZE} height={ICON_SIZE} />}
      <LocalisedText
        verbatim={shownText(item.value)}
        typography={isSelected ? 'descriptionSemiBold' : 'description'}
        color={isSelected ? 'primary_purple' : 'primary_blue'}
        style={[styles.title, isSelected && styles.chosen]}
      />
    </ChoiceArea>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: Spacing.screenX,
  },
  title: { flexShrink: 1 },
  chosen: { textDecorationLine: 'underline' },
})
