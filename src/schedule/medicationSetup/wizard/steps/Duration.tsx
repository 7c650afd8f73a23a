/*
 * Asks when the treatment starts and how long it lasts, counted either in days or in cycles. One
 * shared component does the work for both wizard steps, and the length prop selects which count is
 * asked for. A picked start date is also reported through onDayChange, and the chosenDay prop
 * outranks the stored start date when the initial values are built.
 */
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { formatCalendarDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { useNewerValues } from '@/ui/form/useNewerValues'
import { selectMedicationToAddData } from '../../../carePlan/selectors'
import { DayCountField } from '../../components/DayCountField'
import { asTyped } from '../../typedNumbers'
import type { DurationValues } from '../../types'
import { useJudgedForm } from '../../validation/useJudgedForm'
import { startDateNumberOfDaysValidationScheme } from '../../validation/wizardRules'
import { Question } from '../components/Question'
import { StepFrame } from '../components/StepFrame'
import type { StepProps } from '../stepsData'

const STEPS = 'app.mycare.addMedication.steps'

/**
 * Each key does three jobs: it selects the texts, names the form field and names the property of
 * the medication. A key that MedicationToAdd lacks would break the lookup in Duration.
 */
const lengthFields = {
  numberOfDays: {
    inputName: `${STEPS}.startDateNumberOfDays.numberOfDays.name`,
    placeholder: `${STEPS}.startDateNumberOfDays.numberOfDays.placeholder`,
    testID: 'NumberOfDays',
  },
  numberOfCycles: {
    inputName: `${STEPS}.startDateNumberOfCycles.numberOfCycles.name`,
    placeholder: `${STEPS}.startDateNumberOfCycles.numberOfCycles.placeholder`,
    testID: 'NumberOfCycles',
  },
} as const

function Duration({ length, ...step }: StepProps & { length: keyof typeof lengthFields }) {
  useScreenTracking('DurationMedication')
  const medication = useSelector(selectMedicationToAddData)
  // Derived at each render, so the default start date moves on when the day changes while the step
  // is open.
  const today = formatCalendarDate(useCurrentMinute())
  // The first date that is present wins. With no chosen day and a stored start of 2026-07-01, the
  // form starts at 2026-07-01 even if today is 2026-06-17. The computed key puts in just the count
  // being asked for, so the other one is not part of the answers.
  const initialValues: DurationValues = {
    startDate: step.chosenDay ?? medication.startDate ?? today,
    [length]: asTyped(medication[length]),
  }
  // Both variants share this scheme, although its name mentions days alone. A change to it affects
  // the step that counts cycles too.
  const { form, isValid } = useJudgedForm(initialValues, startDateNumberOfDaysValidationScheme)
  // Hands the form initial values that changed after it was set up, such as a new today.
  useNewerValues(form, initialValues)

  return (
    <StepFrame
      step={step}
      form={form}
      isValid={isValid}
      toAnswers={(values) => values}
      nextButtonText="app.mycare.addMedication.navigation.done"
    >
      <Question text={`${STEPS}.startDateEndDate.title`} />
      <FormDatePicker
        name="startDate"
        fieldName={`${STEPS}.startDateNumberOfDays.startDate.name`}
        placeholder={`${STEPS}.startDateNumberOfDays.startDate.placeholder`}
        onChangeEffect={(picked) => step.onDayChange(formatCalendarDate(picked))}
        validateOnTouchImmediately
        testID="StartDate"
      />
      <DayCountField name={length} {...lengthFields[length]} />
    </StepFrame>
  )
}

/**
 * The wrapper names match the step names in stepsData, where each lists the start date and its own
 * count as the fields to forget.
 */
export const StartDateNumberOfDays = (step: StepProps) => (
  <Duration {...step} length="numberOfDays" />
)

export const StartDateNumberOfCycles = (step: StepProps) => (
  <Duration {...step} length="numberOfCycles" />
)
