import Check from 'lucide-react-native/icons/check'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

export type Unit<Id> = { id: Id; name: string; fullName: string }

export type UnitMenuProps<Id> = {
  units: readonly Unit<Id>[]
  selectedUnit: Unit<Id>
  onSelectUnit: (id: Id) => void
}

/** Hangs below the row of a unit, over whatever follows it. */
export const UnitMenu = <Id extends string>({
  units,
  selectedUnit,
  onSelectUnit,
}: UnitMenuProps<Id>) => (
  <View role="menu" style={styles.menu}>
    {units.map(({ id, fullName }) => {
      const isSelected = id === selectedUnit.id
      return (
        <TouchableOpacity
          key={id}
          accessibilityState={{ selected: isSelected }}
          onPress={() => onSelectUnit(id)}
          accessibilityRole="menuitem"
          style={styles.option}
        >
          <LocalisedText
            verbatim={fullName}
            typography={isSelected ? 'descriptionSemiBold' : 'description'}
          />
          {isSelected && <Check color={appColors.primary_purple} size={rem(18)} />}
        </TouchableOpacity>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: '85%',
    right: Spacing.m,
    minWidth: rem(210),
    paddingVertical: Spacing.xs,
    backgroundColor: appColors.background_white,
    borderColor: appColors.border_gray_2,
    borderRadius: rem(12),
    borderWidth: 1,
    ...elevationShadowStyle(6, appColors.primary_blueOpaque),
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.m,
    minHeight: 48,
    paddingHorizontal: Spacing.m,
  },
})
