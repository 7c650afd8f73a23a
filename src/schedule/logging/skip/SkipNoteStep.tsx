import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { formatToAlphanumericWithSymbols } from '@/ui/inputs/formatters'
import { DoseBody } from '../components/DoseBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import type { Dose } from '../medication/types'

const MAX_LENGTH = 100

type Props = {
  dose: Dose
  note: string
  onChange: (note: string) => void
  onConfirm: () => void
}

export const SkipNoteStep = ({ dose, note, onChange, onConfirm }: Props) => (
  <>
    <DoseBody dose={dose}>
      <LogLine translationKey="app.mycare.logMedicationModal.skipMedication.other.title" />
    </DoseBody>
    <CustomTextInput
      autoCapitalize="sentences"
      inputName="app.mycare.logMedicationModal.skipMedication.other.subtitle"
      maxLength={MAX_LENGTH}
      onChangeText={onChange}
      placeholder="app.mycare.logMedicationModal.skipMedication.other.note"
      transform={formatToAlphanumericWithSymbols}
      value={note}
    />
    <LogButton
      isActive={note !== ''}
      onPress={onConfirm}
      title="app.mycare.logMedicationModal.skipMedication.confirm"
    />
  </>
)
