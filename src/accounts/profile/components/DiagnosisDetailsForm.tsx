import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { useForm } from 'react-hook-form'

import { shifted } from '@/core/time/dates'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { Form } from '@/ui/form/Form'
import { useNewerValues } from '@/ui/form/useNewerValues'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import type { CancerTypeRecord } from '../cancerTypes/types'
import type { DiagnosisDetails } from '../diagnosisChange'
import {
  diagnosisValidationSchema,
  diagnosisValidationSchemaForPrograms,
} from '../diagnosisValidationSchema'
import { LIKELY_AGE } from '../isOlderThan'
import { genderList } from '../options'
import { CancerTypesField } from './CancerTypesField'

export type DiagnosisDetailsFormProps = {
  catalogue: CancerTypeRecord[]
  initialValues: DiagnosisDetails
  /** A research programme needs to know the date of birth and the sex. */
  isInProgramme: boolean
  isSaving: boolean
  onSubmit: (details: DiagnosisDetails) => void
}

export function DiagnosisDetailsForm(props: DiagnosisDetailsFormProps) {
  const { initialValues, catalogue, isInProgramme, onSubmit } = props
  const schema = isInProgramme ? diagnosisValidationSchemaForPrograms : diagnosisValidationSchema
  const form = useForm<DiagnosisDetails>({
    defaultValues: initialValues,
    mode: 'all',
    resolver: yupResolver(schema),
  })
  useNewerValues(form, initialValues)
  const [today] = useState(() => new Date())
  const likelyBirthday = shifted(today, -LIKELY_AGE, 'year')
  const hasErrors = Object.keys(form.formState.errors).length > 0

  return (
    <Form form={form}>
      <CancerTypesField
        catalogue={catalogue}
        texts="app.completeProfile.diagnosisDetails"
        validateOnTouchImmediately
      />
      <FormDatePicker
        name="dateOfBirth"
        testID="DOB"
        fieldName="app.completeProfile.diagnosisDetails.dateOfBirth.name"
        placeholder="app.completeProfile.diagnosisDetails.dateOfBirth.placeholder"
        initialValue={likelyBirthday}
        maximumDate={today}
      />
      <FormPickerListField
        name="gender"
        testID="gender"
        data={genderList}
        fieldName="app.settings.cancerAndPersonalDetails.gender.name"
        placeholder="app.settings.cancerAndPersonalDetails.gender.placeholder"
        title="app.settings.cancerAndPersonalDetails.gender.title"
      />
      <PrimaryButton
        isActive={!hasErrors && !props.isSaving}
        isLoading={props.isSaving}
        onPress={form.handleSubmit(onSubmit)}
        testID="diagnosisDetailsNextButton"
        title="app.completeProfile.diagnosisDetails.continue"
      />
    </Form>
  )
}
