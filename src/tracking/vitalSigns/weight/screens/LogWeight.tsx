import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import type { WeightUnitId } from '@/accounts/user/units'
import type { CalendarDate } from '@/core/time/dates'
import { Form } from '@/ui/form/Form'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { momentOfLog } from '../../../log/logDates'
import { ChangeUnitLink } from '../../components/ChangeUnitLink'
import { FormLogTimeField } from '../../components/FormLogTimeField'
import { useUnitChange } from '../../useUnitChange'
import { WeightFields } from '../components/WeightFields'
import { retypedWeight } from '../conversion'
import { getWeightValidationScheme } from '../validation'
import type { WeightValues } from '../validation'

const texts = 'app.logs.logWeight'

type Props = { day: CalendarDate; unit: WeightUnitId; onSave: (values: WeightValues) => void }

export function LogWeight({ day, unit, onSave }: Props) {
  const form = useForm<WeightValues>({
    defaultValues: { value: '', stones: '', stLbs: '', time: momentOfLog(day) },
    mode: 'all',
    resolver: yupResolver(getWeightValidationScheme(unit), undefined, { raw: true }),
  })
  useUnitChange(unit, (former) => {
    const typed = form.getValues()
    form.reset({ ...typed, ...retypedWeight(typed, former, unit) }, { keepTouched: true })
    void form.trigger()
  })

  return (
    <LogFormPage
      canSave={form.formState.isValid}
      onSave={() => void form.handleSubmit(onSave)()}
      title={`${texts}.title`}
    >
      <Form form={form}>
        <WeightFields unit={unit} />
        <ChangeUnitLink form="logWeight" />
        <FormLogTimeField
          day={day}
          fieldName={`${texts}.time.name`}
          placeholder={`${texts}.time.placeholder`}
          testID="weightTimePicker"
        />
      </Form>
    </LogFormPage>
  )
}
