import { useState } from 'react'

import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { formatToAlphanumericWithSymbols } from '@/ui/inputs/formatters'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'

const MAX_LENGTH = 100

type Props = { givenNote?: string | null; onConfirm: (note: string) => void }

export function SkipNoteStep({ givenNote, onConfirm }: Props) {
  const [note, setNote] = useState(givenNote ?? '')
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
