import { I18n } from '@/i18n/I18n'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { NOTES_MAX_LENGTH } from '../../limits'

const heights = { multilineBaseHeight: 90, maxInputHeightThreshold: 150 }

type Props = { notes: string; onChange: (notes: string) => void }

export const AppointmentNoteEditor = ({ notes, onChange }: Props) => (
  <CustomTextInput
    {...heights}
    autoCapitalize="sentences"
    error={
      notes.length > NOTES_MAX_LENGTH
        ? I18n.t('app.mycare.addAppointment.errors.noteLength', { maxLength: NOTES_MAX_LENGTH })
        : undefined
    }
    inputName="app.mycare.logAppointment.note"
    multiline
    onChangeText={onChange}
    placeholder="app.mycare.logAppointment.notePlaceholder"
    testID="editNote"
    value={notes}
  />
)
