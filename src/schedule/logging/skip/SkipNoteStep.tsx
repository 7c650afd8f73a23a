import { useState } from 'react'

import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { formatToAlphanumericWithSymbols } from '@/ui/inputs/formatters'
import { DoseBody } from '../components/DoseBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'
import type { Dose } from '../medication/types'

const MAX_LENGTH = 100

type Props = { dose: Dose; onConfirm: (note: string) => void }

export function SkipNoteStep({ dose, onConfirm }: Props) {
  const [note, setNote] = useState(dose.skipReasonNotes ?? '')
  return (
    <>
      <DoseBody dose={dose}>
        <LogLine translationKey="app.mycare.logMedicationModal.skipMedication.other.title" />
      </DoseBody>
      <CustomTextInput
        autoCapitalize="sentences"
        inputName="app.mycare.logMedicationModal.skipMedication.other.subtitle"
        maxLength={MAX_LENGTH}
        onChangeText={setNote}
        placeholder="app.mycare.logMedicationModal.skipMedication.other.note"
        transform={formatToAlphanumericWithSymbols}
        value={note}
      />
      <LogButton
        isActive={note !== ''}
        onPress={() => onConfirm(note)}
        title="app.mycare.logMedicationModal.skipMedication.confirm"
      />
    </>
  )
}
