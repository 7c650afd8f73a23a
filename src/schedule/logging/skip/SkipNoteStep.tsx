import { useState } from 'react'

import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { formatToAlphanumericWithSymbols } from '@/ui/inputs/formatters'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'

const MAX_LENGTH = 100

export function SkipNoteStep({ onConfirm }: { onConfirm: (note: string) => void }) {
  const [note, setNote] = useState('')
  return (
    <>
      <LogLine translationKey="app.mycare.logMedicationModal.skipMedication.other.title" />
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
