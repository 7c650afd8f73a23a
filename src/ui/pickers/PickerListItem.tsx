import { memo } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { Spacing } from '../theme/spacing'
import { identityOf, titleOf } from './options'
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
    <Pressable
      accessibilityRole={role}
      aria-checked={isSelected}
      onPress={pick}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      testID={`${testID}ListItem_${item.id ?? item.key}`}
    >
      {Icon && <Icon width={ICON_SIZE} height={ICON_SIZE} />}
      <LocalisedText
        verbatim={titleOf(item)}
        typography={isSelected ? 'descriptionSemiBold' : 'description'}
        color={isSelected ? 'primary_purple' : 'primary_blue'}
        style={[styles.title, isSelected && styles.chosen]}
      />
    </Pressable>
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
  pressed: { backgroundColor: appColors.background_purple_3 },
  title: { flexShrink: 1 },
  chosen: { textDecorationLine: 'underline' },
})
