import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import { isInLaterMinute } from '@/core/time/instants'
import { Form } from '@/ui/form/Form'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { LogTimeField } from '../../../log/components/LogTimeField'
import type { LogTimeOfForm } from '../../../log/useLogTime'
import { PressureFields } from '../components/PressureFields'
import { bloodPressureValidationSchema } from '../validation'
import type { BloodPressureValues } from '../validation'

const texts = 'app.logs.logBloodPressure'

const resolver = yupResolver(bloodPressureValidationSchema, undefined, { raw: true })

type Props = { logTime: LogTimeOfForm; onSave: (values: BloodPressureValues) => void }

export function LogBloodPressure({ logTime, onSave }: Props) {
  const form = useForm<BloodPressureValues>({
    defaultValues: { systolic: '', diastolic: '' },
    mode: 'all',
    resolver,
  })
  const isToCome = isInLaterMinute(logTime.time, new Date())
  return (
    <LogFormPage
      canSave={form.formState.isValid && !isToCome}
      onSave={() => void form.handleSubmit(onSave)()}
      title={`${texts}.title`}
    >
      <Form form={form}>
        <PressureFields onEntry={logTime.onEntry} />
        <LogTimeField
          error={isToCome ? `${texts}.errors.time` : undefined}
          fieldName={`${texts}.time.name`}
          logTime={logTime}
          placeholder={`${texts}.time.placeholder`}
          testID="time"
        />
      </Form>
    </LogFormPage>
  )
}
