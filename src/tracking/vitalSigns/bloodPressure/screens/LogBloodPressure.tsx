import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import type { Resolver } from 'react-hook-form'

import { formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { atClockTime } from '@/core/time/wallTime'
import { Form } from '@/ui/form/Form'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { FormLogTimeField } from '../../components/FormLogTimeField'
import { PressureFields } from '../components/PressureFields'
import { bloodPressureValidationSchema } from '../validation'
import type { BloodPressureValues } from '../validation'

const texts = 'app.logs.logBloodPressure'

const openingValues = (day: CalendarDate): BloodPressureValues => ({
  systolic: '',
  diastolic: '',
  time: atClockTime(day, formatTime(Date.now())),
})

// Each check takes its own present time: the form may have been open for a while.
const resolver: Resolver<BloodPressureValues> = (...check) =>
  yupResolver(bloodPressureValidationSchema(new Date()), undefined, { raw: true })(...check)

type Props = { day: CalendarDate; onSave: (values: BloodPressureValues) => void }

export function LogBloodPressure({ day, onSave }: Props) {
  const form = useForm({ defaultValues: openingValues(day), mode: 'all', resolver })
  return (
    <LogFormPage
      canSave={form.formState.isValid}
      onSave={() => void form.handleSubmit(onSave)()}
      title={`${texts}.title`}
    >
      <Form form={form}>
        <PressureFields />
        <FormLogTimeField
          day={day}
          fieldName={`${texts}.time.name`}
          keepsFutureTime
          placeholder={`${texts}.time.placeholder`}
          testID="time"
        />
      </Form>
    </LogFormPage>
  )
}
