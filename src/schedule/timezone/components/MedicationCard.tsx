import Pill from 'lucide-react-native/icons/pill'
import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { Separator } from '@/ui/screen/Separator'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

/** The sketch of a dose's card, of which only the time matters. */
export const MedicationCard = ({ time }: { time: TranslationKey }) => (
  <View style={styles.card}>
    <LocalisedText translationKey={time} typography="h3" color="accent_red_1" />
    <Separator />
    <View style={styles.dose}>
      <Pill color={appColors.primary_purple} size={rem(16)} />
      <View style={styles.lines}>
        <View style={styles.line} />
        <View style={styles.line} />
        <View style={[styles.line, styles.short]} />
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    minHeight: rem(120),
    gap: Spacing.s,
    padding: rem(12),
    borderColor: appColors.border_gray_3,
    borderRadius: rem(10),
    borderWidth: 1,
  },
  dose: { flexDirection: 'row', gap: rem(8) },
  lines: { flex: 1, gap: rem(8), paddingTop: rem(3) },
  line: { height: rem(9), borderRadius: rem(5), backgroundColor: appColors.background_gray_3 },
  short: { width: '50%' },
})
