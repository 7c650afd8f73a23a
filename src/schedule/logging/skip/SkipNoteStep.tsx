import { useState } from 'react'

import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { formatToAlphanumericWithSymbols } from '@/ui/inputs/formatters'
import { LogBody } from '../components/LogBody'
import { LogButton } from '../components/LogButton'
import { LogLine } from '../components/LogLine'

const MAX_LENGTH = 100

type Props = { name: string; givenNote?: string | null; onConfirm: (note: string) => void }

export function SkipNoteStep({ name, givenNote, onConfirm }: Props) {
  const [note, setNote] = useState(givenNote ?? '')
  return (
    <>
      <LogBody type="medication" verbatim={name}>
        <LogLine translationKey="app.mycare.logMedicationModal.skipMedication.other.title" />
      </LogBody>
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
