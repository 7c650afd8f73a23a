/*
 * Asks for the rhythm of a medication and then how many times a day it is taken. The questions
 * unfold one after another: cyclic or not, the details of that kind, the daily count, and a typed
 * count if the list does not suffice. What is visible is derived from the form's current values at
 * each render, so changing an earlier answer changes the questions below it. On submission
 * frequencyAnswers gets the form's values together with the stored medication.
 */
import { Keyboard } from 'react-native'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { selectMedicationToAddData } from '../../../carePlan/selectors'
import { dailyCountOptions } from '../../choices'
import { NumberField } from '../../components/NumberField'
import { useJudgedForm } from '../../validation/useJudgedForm'
import { frequencyValidationScheme } from '../../validation/wizardRules'
import { CycleQuestions } from '../components/CycleQuestions'
import { FollowUp } from '../components/FollowUp'
import { IsCyclesRadios } from '../components/IsCyclesRadios'
import { NonCyclicQuestions } from '../components/NonCyclicQuestions'
import { StepFrame } from '../components/StepFrame'
import type { StepProps } from '../stepsData'
import { frequencyAnswers, frequencyValues } from '../stepValues'

const TEXTS = 'app.mycare.addMedication.steps.timesPerDay'

export function Frequency(step: StepProps) {
  useScreenTracking('FrequencyMedicationScreen')
  const medication = useSelector(selectMedicationToAddData)
  const { form, values, isValid } = useJudgedForm(
    frequencyValues(medication),
    frequencyValidationScheme,
  )
  // False also while the question is unanswered. That is why the second FollowUp below tests for
  // NonCyclic itself: with a plain negation its questions would show before any choice is made.
  const isCyclic = values.isCyclic === 'Cyclic'
  // The kind chosen decides which answer counts. If Cyclic is selected without a subtype, this is
  // false even when frequency still has a value such as DAILY, and the daily count stays closed
  // until a subtype is picked.
  const hasRhythm = !!(isCyclic ? values.cyclicSubtype : values.frequency)

  // The arrow function is needed to pass the stored medication along, since frequencyAnswers takes
  // more than the form's values.
  return (
    <StepFrame
      step={step}
      form={form}
      isValid={isValid}
      toAnswers={(answered) => frequencyAnswers(answered, medication)}
    >
      <IsCyclesRadios />
      <FollowUp when={isCyclic}>
        <CycleQuestions {...values} />
      </FollowUp>
      <FollowUp when={values.isCyclic === 'NonCyclic'}>
        <NonCyclicQuestions frequency={values.frequency} />
      </FollowUp>
      <FollowUp when={hasRhythm}>
        <FormPickerListField
          name="dailyNumberOfTimes"
          data={dailyCountOptions}
          fieldName={`${TEXTS}.dailyNumberOfTimes.name`}
          placeholder={`${TEXTS}.dailyNumberOfTimes.placeholder`}
          title={`${TEXTS}.dailyNumberOfTimes.title`}
          onFocus={Keyboard.dismiss}
          testID="DailyNumberOfTimes"
        />
      </FollowUp>
      <FollowUp when={values.dailyNumberOfTimes === 'OTHER'}>
        <NumberField
          name="dailyNumberOfTimesManual"
          inputName={`${TEXTS}.dailyNumberOfTimesManual.name`}
          placeholder={`${TEXTS}.dailyNumberOfTimesManual.placeholder`}
          testID="DailyNumberOfTimesManual"
        />
      </FollowUp>
    </StepFrame>
  )
}
