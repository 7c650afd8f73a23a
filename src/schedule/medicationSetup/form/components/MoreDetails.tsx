import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { useState } from 'react'
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native'

import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import type { PickerOption } from '@/ui/pickers/options'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { NotesField } from '../../components/NotesField'

const TEXTS = 'app.mycare.medicationScreen'

type Props = {
  howToTakeMethods: readonly PickerOption[]
  areNotesDisabled: boolean
  hasNotes: boolean
}

/** How to take it and the notes, folded away at first. */
export function MoreDetails({ howToTakeMethods, areNotesDisabled, hasNotes }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const Chevron = isOpen ? ChevronUp : ChevronDown

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.toggle}
      >
        <LocalisedText translationKey={`${TEXTS}.addDetails`} typography="descriptionSemiBold" />
        <Chevron color={appColors.primary_blue} size={rem(24)} strokeWidth={1.5} />
      </TouchableOpacity>
      {isOpen && (
        <FormPickerListField
          name="howToTake"
          data={howToTakeMethods}
          fieldName={`${TEXTS}.howToTake.name`}
          placeholder={`${TEXTS}.howToTake.placeholder`}
          title={`${TEXTS}.howToTake.title`}
          onFocus={Keyboard.dismiss}
          containerStyle={styles.first}
          testID="HowToTakeDropdown"
        />
      )}
      {isOpen && (!areNotesDisabled || hasNotes) && (
        <NotesField
          inputName={`${TEXTS}.notes.name`}
          placeholder={`${TEXTS}.notes.placeholder`}
          disabled={areNotesDisabled}
          testID="MedicationNotes"
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginTop: Spacing.m,
  },
  first: { marginTop: Spacing.xs },
})
