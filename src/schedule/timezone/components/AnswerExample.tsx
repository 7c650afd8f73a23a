import MoveRight from 'lucide-react-native/icons/move-right'
import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { MedicationCard } from './MedicationCard'

const texts = 'app.common.timezone.newTimezoneModal.explanation'

type Props = { answer: 'keep' | 'adjust' }

const DoseIn = ({ answer, zone }: Props & { zone: 'old' | 'new' }) => (
  <View style={styles.dose}>
    <LocalisedText
      translationKey={zone === 'old' ? `${texts}.oldTimezone` : `${texts}.localTimezone`}
      typography="smallDescriptionItalic"
    />
    <MedicationCard time={`${texts}.times.${answer}.${zone}`} />
  </View>
)

/** What an answer does to a dose: its card before the journey and after it. */
export const AnswerExample = ({ answer }: Props) => (
  <View style={styles.example}>
    <LocalisedText
      translationKey={`${texts}.${answer}Timezone_html`}
      typography="smallDescriptionItalic"
    />
    <View style={styles.doses}>
      <DoseIn answer={answer} zone="old" />
      <MoveRight color={appColors.primary_purple} size={rem(24)} style={styles.arrow} />
      <DoseIn answer={answer} zone="new" />
    </View>
  </View>
)

const styles = StyleSheet.create({
  example: { gap: Spacing.s },
  doses: { flexDirection: 'row', gap: Spacing.xs },
  dose: { flex: 1, justifyContent: 'space-between', gap: Spacing.xs },
  arrow: { alignSelf: 'flex-end', marginBottom: rem(48) },
})
