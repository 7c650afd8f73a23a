/*
 * Asks for the time of each daily reminder, with one time picker for each entry in the form's
 * times. The entries come from reminderTimeValues, worked out from the stored medication and the
 * moment the step opens. All pickers share one open flag, which silences their errors while a time
 * is being chosen.
 */
import { useState } from 'react'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { selectMedicationToAddData } from '../../../carePlan/selectors'
import { useJudgedForm } from '../../validation/useJudgedForm'
import { reminderTimeValidation } from '../../validation/wizardRules'
import { Question } from '../components/Question'
import { StepFrame } from '../components/StepFrame'
import type { StepProps } from '../stepsData'
import { reminderTimeAnswers, reminderTimeValues } from '../stepValues'

const TEXTS = 'app.mycare.addMedication.steps.reminderTime'

export function ReminderTime(step: StepProps) {
  useScreenTracking('NotificationTimeMedication')
  const medication = useSelector(selectMedicationToAddData)
  // The initialiser runs once, on mount, so later renders keep the same starting times. Computing
  // them in the body would give new values whenever the store or the clock moved.
  const [initialValues] = useState(() => reminderTimeValues(medication, new Date()))
  const { form, values, isValid } = useJudgedForm(initialValues, reminderTimeValidation)
  // One flag for all rows: opening the first picker also hides the error of the second, until the
  // blur resets it.
  const [isPickerOpen, setIsPickerOpen] = useState(false)

  // Rows are keyed by index because two of them may hold the same time. The form path counts from
  // 0 and the label from 1, so times.0 is labelled with count 1.
  return (
    <StepFrame step={step} form={form} isValid={isValid} toAnswers={reminderTimeAnswers}>
      <Question text={`${TEXTS}.title`} />
      {values.times.map((_, index) => (
        <FormDatePicker
          key={index}
          name={`times.${index}`}
          mode="time"
          fieldName={`${TEXTS}.reminderTime.name`}
          inputNameOptions={{ count: index + 1 }}
          placeholder={`${TEXTS}.reminderTime.placeholder`}
          // A turning wheel passes the other reminders' times.
          customError={isPickerOpen ? '' : undefined}
          onOpen={() => setIsPickerOpen(true)}
          onBlurEffect={() => setIsPickerOpen(false)}
          testID={`ReminderTime${index}`}
        />
      ))}
    </StepFrame>
  )
}
