/*
 * Asks for the dose, the time taken, the way to take it and the notes of an as-required
 * medication, all in one final step. The stored medication, the chosen day and the current minute
 * become the form's values through asRequiredValues. The judged form then goes to StepFrame, which
 * gets asRequiredAnswers to turn the values back into answers. Initial values are rebuilt at each
 * render, because the clock can move on while the step is open.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useSelector } from 'react-redux'

import { formatCalendarDate, isPrevDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { useNewerValues } from '@/ui/form/useNewerValues'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { selectMedicationToAddData } from '../../../carePlan/selectors'
import { getMedicationHowToTakeMethods } from '../../../events/selectors'
import { DoseFields } from '../../components/DoseFields'
import { NotesField } from '../../components/NotesField'
import { getAreMedicationNotesDisabled } from '../../selectors'
import { useJudgedForm } from '../../validation/useJudgedForm'
import { validateAsRequiredMedication } from '../../validation/wizardRules'
import { StepFrame } from '../components/StepFrame'
import { TimeTakenField } from '../components/TimeTakenField'
import type { StepProps } from '../stepsData'
import { asRequiredAnswers, asRequiredValues, withLaterTime } from '../stepValues'

const TEXTS = 'app.mycare.addAsRequiredMedication'

export function AsRequiredMedication(step: StepProps) {
  // As it was found: a save that fails leaves the answers with it.
  const [medication] = useState(useSelector(selectMedicationToAddData))
  // Read from the store, whereas the Dosage step offers the fixed howToTakeOptions.
  const howToTakeMethods = useSelector(getMedicationHowToTakeMethods)
  const areNotesDisabled = useSelector(getAreMedicationNotesDisabled)
  const now = new Date(useCurrentMinute())
  // A chosen day wins over the clock. Without one the day is derived from now, so a render after
  // midnight gives the new date.
  const day = step.chosenDay ?? formatCalendarDate(now)
  const initialValues = asRequiredValues(medication, day, now)
  const { form, isValid } = useJudgedForm(initialValues, validateAsRequiredMedication)
  // Takes the same initialValues that started the form, rebuilt at each render with the present
  // day and time. Without this call a later minute would not get past the values the form began
  // with.
  useNewerValues(form, initialValues, withLaterTime)
  // The const assertion keeps the literal key type instead of widening it to string. One key
  // serves as field name, placeholder and title.
  const unit = `${TEXTS}.unit` as const

  // A day before today makes keepsDay true for the time field. Disabled notes are left out here
  // even when the medication has some, unlike in the Dosage step.
  return (
    <StepFrame
      step={step}
      form={form}
      isValid={isValid}
      toAnswers={asRequiredAnswers}
      nextButtonText="app.mycare.addMedication.navigation.add"
      standsStill
    >
      <DoseFields
        dose={{ inputName: `${TEXTS}.dose.name`, placeholder: `${TEXTS}.dose.placeholder` }}
        unit={{ fieldName: unit, placeholder: unit, title: unit, testID: 'DosageUnit' }}
      />
      <TimeTakenField keepsDay={isPrevDate(day, now)} />
      <FormPickerListField
        name="howToTake"
        data={howToTakeMethods}
        fieldName={`${TEXTS}.howToTake.name`}
        placeholder={`${TEXTS}.howToTake.placeholder`}
        title={`${TEXTS}.howToTake.name`}
        onFocus={Keyboard.dismiss}
        testID="HowToTake"
      />
      {!areNotesDisabled && (
        <NotesField
          inputName={`${TEXTS}.notes.name`}
          placeholder={`${TEXTS}.notes.placeholder`}
          testID="Notes"
        />
      )}
    </StepFrame>
  )
}
