import { useForm, useWatch } from 'react-hook-form'

import { DatePicker } from '../datePicker/DatePicker'
import { FormDatePicker } from '../datePicker/FormDatePicker'
import { Form } from '../form/Form'
import { LocalisedText } from '../text/LocalisedText'

export function DatePickersSection() {
  const form = useForm({ defaultValues: { day: '', time: '' }, mode: 'all' })
  const chosen = useWatch(form)

  return (
    <Form form={form}>
      <FormDatePicker
        name="day"
        fieldName="app.completeProfile.diagnosisDetails.dateOfBirth.name"
        placeholder="app.completeProfile.diagnosisDetails.dateOfBirth.placeholder"
        initialValue="1964-03-05"
        maximumDate={new Date()}
        testID="day"
      />
      <FormDatePicker
        name="time"
        fieldName="app.logs.logWeight.time.name"
        placeholder="app.logs.logWeight.time.placeholder"
        mode="time"
        testID="time"
      />
      <DatePicker
        fieldName="app.general.today"
        value="2024-03-05T14:15:00Z"
        mode="time"
        noIcon
        dateFormat="HH:mma"
      />
      <DatePicker fieldName="app.general.every" value="2024-03-05" disabled />
      <DatePicker placeholder="app.general.enterDate" error="app.general.errors.required" />
      <LocalisedText verbatim={JSON.stringify(chosen)} marginTop={24} />
    </Form>
  )
}
