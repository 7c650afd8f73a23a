/*
 * Asks how much of the medication is taken at a time, in which unit and how, with optional notes.
 * Values flow from the stored medication through dosageValues into the judged form, and StepFrame
 * gets dosageAnswers for the way back. The form's current values are also read here, because they
 * decide whether the notes are shown.
 */
import { Keyboard } from 'react-native'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { selectMedicationToAddData } from '../../../carePlan/selectors'
import { howToTakeOptions } from '../../choices'
import { DoseFields } from '../../components/DoseFields'
import { NotesField } from '../../components/NotesField'
import { getAreMedicationNotesDisabled } from '../../selectors'
import { useJudgedForm } from '../../validation/useJudgedForm'
import { validateDosage } from '../../validation/wizardRules'
import { StepFrame } from '../components/StepFrame'
import type { StepProps } from '../stepsData'
import { dosageAnswers, dosageValues } from '../stepValues'

const TEXTS = 'app.mycare.addMedication.steps.dosage'

export function Dosage(step: StepProps) {
  useScreenTracking('UnitDoseMedicationScreen')
  const medication = useSelector(selectMedicationToAddData)
  const areNotesDisabled = useSelector(getAreMedicationNotesDisabled)
  // Besides the form and its validity this step needs the live values, for the notes condition
  // below.
  const { form, values, isValid } = useJudgedForm(dosageValues(medication), validateDosage)

  // Disabled notes that already have text stay visible but cannot be edited, and disabled notes
  // that are empty are hidden. With notes enabled the field is shown in both cases. The comparison
  // is strict, so dosageValues has to give an empty string for missing notes: undefined would
  // count as text and show a disabled, blank field.
  return (
    <StepFrame
      step={step}
      form={form}
      isValid={isValid}
      toAnswers={dosageAnswers}
      testID="DosageForm"
    >
      <DoseFields
        dose={{ inputName: `${TEXTS}.dosage.name`, placeholder: `${TEXTS}.dosage.placeholder` }}
        unit={{
          fieldName: `${TEXTS}.unit.name`,
          placeholder: `${TEXTS}.unit.placeholder`,
          title: `${TEXTS}.unit.title`,
          testID: 'DosageUnit',
        }}
      />
      <FormPickerListField
        name="howToTake"
        data={howToTakeOptions}
        fieldName={`${TEXTS}.howToTake.name`}
        placeholder={`${TEXTS}.howToTake.placeholder`}
        title={`${TEXTS}.howToTake.title`}
        onFocus={Keyboard.dismiss}
        testID="HowToTake"
      />
      {(!areNotesDisabled || values.notes !== '') && (
        <NotesField
          inputName={`${TEXTS}.notes.name`}
          placeholder={`${TEXTS}.notes.placeholder`}
          disabled={areNotesDisabled}
          testID="NotesInput"
        />
      )}
    </StepFrame>
  )
}
