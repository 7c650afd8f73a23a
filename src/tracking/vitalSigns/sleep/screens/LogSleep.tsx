import { yupResolver } from '@hookform/resolvers/yup'
import { useForm, useWatch } from 'react-hook-form'

import { formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import type { WallTime } from '@/core/time/wallTime'
import { Form } from '@/ui/form/Form'
import { useNewerValues, withNewer } from '@/ui/form/useNewerValues'
import type { Renewal } from '@/ui/form/useNewerValues'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { NightFields } from '../components/NightFields'
import { WakeUpMood } from '../components/WakeUpMood'
import { nightBefore } from '../night'
import { sleepValidationSchema } from '../validation'
import type { SleepValues } from '../validation'

/** Once one of the days was picked, both stay. */
const withNewerDays = (typed: SleepValues, renewal: Renewal<SleepValues>) =>
  withNewer(typed, renewal, [['sleepStart', 'sleepEnd']])

type Props = {
  /** The day of waking, unless another is picked. */
  day: CalendarDate
  mood: number | null
  onMoodChange: (mood: number) => void
  onWakeTimeChange: (time: WallTime) => void
  onSave: (values: SleepValues) => void
}

export function LogSleep({ day, mood, onMoodChange, onWakeTimeChange, onSave }: Props) {
  const form = useForm<SleepValues>({
    defaultValues: nightBefore(day),
    mode: 'all',
    resolver: yupResolver(sleepValidationSchema),
  })
  const bedTime = formatTime(useWatch({ control: form.control, name: 'startTime' }))
  useNewerValues(form, nightBefore(day, bedTime), withNewerDays)
  const { isValid } = form.formState

  return (
    <LogFormPage
      canSave={isValid && mood !== null}
      onSave={() => void form.handleSubmit(onSave)()}
      title="app.logs.logSleep.title"
    >
      <Form form={form}>
        <NightFields onWakeTimeChange={onWakeTimeChange} />
      </Form>
      <WakeUpMood onChange={onMoodChange} value={mood} />
    </LogFormPage>
  )
}
