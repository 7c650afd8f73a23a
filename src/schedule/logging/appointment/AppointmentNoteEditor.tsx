import { I18n } from '@/i18n/I18n'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { NOTES_MAX_LENGTH } from '../../limits'
import { LogButton } from '../components/LogButton'

const heights = { multilineBaseHeight: 90, maxInputHeightThreshold: 150 }

type Props = { notes: string; onChange: (notes: string) => void; onNoteSave: () => void }

export function AppointmentNoteEditor({ notes, onChange, onNoteSave }: Props) {
  const error =
    notes.length > NOTES_MAX_LENGTH
      ? I18n.t('app.mycare.addAppointment.errors.noteLength', { maxLength: NOTES_MAX_LENGTH })
      : undefined
  return (
    <>
      <CustomTextInput
        {...heights}
        autoCapitalize="sentences"
        error={error}
        inputName="app.mycare.logAppointment.note"
        multiline
        onChangeText={onChange}
        placeholder="app.mycare.logAppointment.notePlaceholder"
        testID="editNote"
        value={notes}
      />
      <LogButton isActive={!error} onPress={onNoteSave} title="app.general.save" />
    </>
  )
}
