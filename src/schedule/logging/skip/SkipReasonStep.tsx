import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { DoseBody } from '../components/DoseBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import type { Dose } from '../medication/types'

const QUESTION = 'app.mycare.logMedicationModal.skipMedication.subtitle'

type Props = {
  dose: Dose
  reasons: { id: string; value: string }[]
  onChoose: (id: string) => void
  onConfirm: () => void
}

export const SkipReasonStep = ({ dose, reasons, onChoose, onConfirm }: Props) => (
  <>
    <DoseBody dose={dose}>
      <LogLine translationKey="app.mycare.logMedicationModal.skipMedication.title" />
      <LogLine translationKey={QUESTION} typography="h3" marginTop={Spacing.l} />
      <View aria-label={I18n.t(QUESTION)} role="radiogroup" style={styles.reasons}>
        {reasons.map(({ id, value }) => (
          <ChoiceArea
            key={id}
            isChosen={id === dose.skipReasonType}
            onPress={() => onChoose(id)}
            role="radio"
            style={[styles.reason, id === dose.skipReasonType && styles.chosen]}
          >
            <LocalisedText verbatim={value} typography="smallDescription" textAlign="center" />
          </ChoiceArea>
        ))}
      </View>
    </DoseBody>
    <LogButton
      isActive={!!dose.skipReasonType}
      onPress={onConfirm}
      title="app.mycare.logMedicationModal.skipMedication.confirm"
    />
  </>
)

const styles = StyleSheet.create({
  reasons: { gap: rem(8), marginTop: Spacing.s },
  reason: {
    minHeight: Math.max(rem(44), 44),
    justifyContent: 'center',
    padding: rem(8),
    borderColor: appColors.border_gray_1,
    borderRadius: rem(23),
    borderWidth: 1,
  },
  chosen: {
    padding: rem(8) - 1,
    backgroundColor: appColors.background_plum_1,
    borderColor: appColors.primary_plum,
    borderWidth: 2,
  },
})
