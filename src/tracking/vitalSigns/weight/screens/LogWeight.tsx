import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import type { WeightUnitId } from '@/accounts/user/units'
import { Form } from '@/ui/form/Form'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { LogTimeField } from '../../../log/components/LogTimeField'
import type { LogTimeOfForm } from '../../../log/useLogTime'
import { ChangeUnitLink } from '../../components/ChangeUnitLink'
import { useUnitChange } from '../../useUnitChange'
import { WeightFields } from '../components/WeightFields'
import { retypedWeight } from '../conversion'
import { getWeightValidationScheme } from '../validation'
import type { WeightValues } from '../validation'

const texts = 'app.logs.logWeight'

type Props = {
  unit: WeightUnitId
  logTime: LogTimeOfForm
  onSave: (values: WeightValues) => void
}

export function LogWeight({ unit, logTime, onSave }: Props) {
  const form = useForm<WeightValues>({
    defaultValues: { value: '', stones: '', stLbs: '' },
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
        <WeightFields onEntry={logTime.onEntry} unit={unit} />
        <ChangeUnitLink form="logWeight" />
        <LogTimeField
          fieldName={`${texts}.time.name`}
          logTime={logTime}
          placeholder={`${texts}.time.placeholder`}
          testID="weightTimePicker"
        />
      </Form>
    </LogFormPage>
  )
}
