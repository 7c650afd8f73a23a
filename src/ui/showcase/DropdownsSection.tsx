import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { array, object, string } from 'yup'

import { DropdownContainer } from '../dropdown/DropdownContainer'
import { FormDropdown } from '../dropdown/FormDropdown'
import { Form } from '../form/Form'
import { LocalisedText } from '../text/LocalisedText'

const genders = ['FEMALE', 'MALE', 'OTHER_GENDER', 'PREFER_NOT_TO_SAY'].map((id) => ({
  id,
  title: `app.common.genderList.${id}`,
}))
const medications = Array.from({ length: 1000 }, (_, index) => ({
  id: index,
  title: `Medication ${index + 1}`,
}))
const schema = object({
  gender: string().required('Please choose one'),
  symptoms: array().min(1, 'Please choose one or more'),
})

export function DropdownsSection() {
  const [medication, setMedication] = useState<number>()
  const form = useForm({
    defaultValues: { gender: '', symptoms: [] },
    mode: 'all',
    resolver: yupResolver(schema),
  })

  return (
    <Form form={form}>
      <FormDropdown name="gender" placeholder="Gender" dropdownValues={genders} testID="gender" />
      <FormDropdown
        name="symptoms"
        multiSelect
        placeholder="Symptoms"
        dropdownValues={['Fatigue', 'Nausea', 'Pain', 'Shortness of breath', 'Loss of appetite']}
        isAllowSearch
        testID="symptoms"
      />
      <DropdownContainer
        placeholder="Medication"
        dropdownValues={medications}
        selectedValue={medication}
        onChange={setMedication}
        testID="medication"
      />
      <DropdownContainer
        placeholder="Country"
        dropdownValues={['Ireland']}
        selectedValue="Ireland"
        disabled
      />
      <LocalisedText verbatim={JSON.stringify(useWatch(form))} />
    </Form>
  )
}
