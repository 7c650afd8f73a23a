import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TemperatureUnitId, WeightUnitId } from '@/accounts/user/units'
import { bands } from '@/ui/settingsPage/bands'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { UnitCard } from './UnitCard'
import type { UnitChoice } from './UnitCard'

type Props = { temperature: UnitChoice<TemperatureUnitId>; weight: UnitChoice<WeightUnitId> }

export function Units({ temperature, weight }: Props) {
  const [openRow, setOpenRow] = useState<keyof Props>()
  const row = (kind: keyof Props) => ({
    name: `app.settings.units.${kind}` as const,
    isOpen: openRow === kind,
    onOpenChange: (isOpen: boolean) => setOpenRow(isOpen ? kind : undefined),
  })

  return (
    <SettingsPage isEdgeToEdge>
      {/* A touch that no row takes closes the menu. */}
      <View
        onResponderRelease={() => setOpenRow(undefined)}
        onStartShouldSetResponder={() => !!openRow}
        style={styles.page}
      >
        <View style={bands.intro}>
          <LocalisedText
            translationKey="app.settings.units.title"
            typography="descriptionSemiBold"
            textAlign="center"
          />
        </View>
        <UnitCard {...row('temperature')} {...temperature} />
        <UnitCard {...row('weight')} {...weight} />
      </View>
    </SettingsPage>
  )
}

// Even a short screen scrolls far enough for the last menu.
const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: rem(170) } })
