import { StyleSheet, View } from 'react-native'

import { formatTime } from '@/core/time/dates'
import { formatToSentenceCase } from '@/ui/inputs/formatters'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { ItemPicture } from '../../daily/cards/ItemPicture'
import type { MissedDose } from '../types'

export function MissedDoseRow({ dose: { date, medication } }: { dose: MissedDose }) {
  const { name, dosage, dosageUnit, howToTake } = medication
  return (
    <View role="listitem" style={styles.row}>
      <ItemPicture type="medication" size={rem(32)} />
      <View style={styles.medication}>
        <LocalisedText verbatim={formatTime(date)} typography="descriptionBold" />
        <LocalisedText verbatim={name} typography="descriptionBold" />
        <LocalisedText verbatim={`${dosage} ${dosageUnit}`} typography="smallDescription" />
        {howToTake && howToTake !== 'NOT_APPLICABLE' ? (
          <LocalisedText verbatim={formatToSentenceCase(howToTake)} typography="smallDescription" />
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.s,
    padding: Spacing.m,
    borderRadius: rem(10),
    backgroundColor: appColors.background_purple_3,
  },
  medication: { flex: 1 },
})
