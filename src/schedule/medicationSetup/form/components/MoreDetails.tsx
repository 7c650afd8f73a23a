import { Keyboard } from 'react-native'

import { FoldedFields } from '@/ui/form/FoldedFields'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import type { PickerOption } from '@/ui/pickers/options'
import { NotesField } from '../../components/NotesField'

const TEXTS = 'app.mycare.medicationScreen'

type Props = {
  howToTakeMethods: readonly PickerOption[]
  areNotesDisabled: boolean
  hasNotes: boolean
}

/** How to take it and the notes, folded away at first. */
export const MoreDetails = ({ howToTakeMethods, areNotesDisabled, hasNotes }: Props) => (
  <FoldedFields title={`${TEXTS}.addDetails`}>
    <FormPickerListField
      name="howToTake"
      data={howToTakeMethods}
      fieldName={`${TEXTS}.howToTake.name`}
      placeholder={`${TEXTS}.howToTake.placeholder`}
      title={`${TEXTS}.howToTake.title`}
      onFocus={Keyboard.dismiss}
      testID="HowToTakeDropdown"
    />
    {(!areNotesDisabled || hasNotes) && (
      <NotesField
        inputName={`${TEXTS}.notes.name`}
        placeholder={`${TEXTS}.notes.placeholder`}
        disabled={areNotesDisabled}
        testID="MedicationNotes"
      />
    )}
  </FoldedFields>
)
