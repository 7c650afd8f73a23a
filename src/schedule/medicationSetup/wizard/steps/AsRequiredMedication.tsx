import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useSelector } from 'react-redux'

import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { selectMedicationToAddData } from '../../../carePlan/selectors'
import { getMedicationHowToTakeMethods, getSelectedScheduleDate } from '../../../events/selectors'
import { DoseFields } from '../../components/DoseFields'
import { NotesField } from '../../components/NotesField'
import { getAreMedicationNotesDisabled } from '../../selectors'
import { useJudgedForm } from '../../validation/useJudgedForm'
import { validateAsRequiredMedication } from '../../validation/wizardRules'
import { StepFrame } from '../components/StepFrame'
import { TimeTakenField } from '../components/TimeTakenField'
import type { StepProps } from '../stepsData'
import { asRequiredAnswers, asRequiredValues } from '../stepValues'

const TEXTS = 'app.mycare.addAsRequiredMedication'

export function AsRequiredMedication(step: StepProps) {
  const medication = useSelector(selectMedicationToAddData)
  const selectedDay = useSelector(getSelectedScheduleDate)
  const howToTakeMethods = useSelector(getMedicationHowToTakeMethods)
  const areNotesDisabled = useSelector(getAreMedicationNotesDisabled)
  const [initialValues] = useState(() => asRequiredValues(medication, selectedDay, new Date()))
  const { form, isValid } = useJudgedForm(initialValues, validateAsRequiredMedication)
  const unit = `${TEXTS}.unit` as const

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
      <TimeTakenField />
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
