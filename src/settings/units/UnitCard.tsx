import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { bands } from '@/ui/settingsPage/bands'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { useStepShield } from '@/ui/touch/useStepShield'
import { UnitMenu } from './UnitMenu'
import type { UnitMenuProps } from './UnitMenu'

export type UnitChoice<Id> = UnitMenuProps<Id> & { loading: boolean }

type Props<Id> = UnitChoice<Id> & {
  name: TranslationKey
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
}

export function UnitCard<Id extends string>({
  name,
  loading,
  isOpen,
  onOpenChange,
  ...menu
}: Props<Id>) {
  useStepShield(isOpen)
  const select = (id: Id) => {
    menu.onSelectUnit(id)
    onOpenChange(false)
  }
  return (
    <View style={isOpen && styles.onTop}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-busy={loading}
        aria-expanded={isOpen}
        disabled={loading}
        onPress={() => onOpenChange(!isOpen)}
        style={bands.row}
      >
        <LocalisedText translationKey={name} typography="description" style={bands.label} />
        {loading ? (
          <ActivityIndicator color={appColors.primary_purple} size={rem(16)} />
        ) : (
          <>
            <LocalisedText verbatim={menu.selectedUnit.name} typography="descriptionSemiBold" />
            <ChevronDown color={appColors.primary_blue} size={rem(20)} />
          </>
        )}
      </TouchableOpacity>
      {isOpen && <UnitMenu {...menu} onSelectUnit={select} />}
    </View>
  )
}

const styles = StyleSheet.create({ onTop: { zIndex: 1 } })
