import { yupResolver } from '@hookform/resolvers/yup'
import { useForm, useWatch } from 'react-hook-form'

import { formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { Form } from '@/ui/form/Form'
import { useNewerValues } from '@/ui/form/useNewerValues'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { NightFields } from '../components/NightFields'
import { WakeUpMood } from '../components/WakeUpMood'
import { nightBefore } from '../night'
import { sleepValidationSchema } from '../validation'
import type { SleepValues } from '../validation'

type Props = {
  /** The day of waking, unless another is picked. It follows the clock until the user has woken. */
  day: CalendarDate
  mood: number | null
  onMoodChange: (mood: number) => void
  onWakeTimeChange: () => void
  onSave: (values: SleepValues) => void
}

export function LogSleep({ day, mood, onMoodChange, onWakeTimeChange, onSave }: Props) {
  const form = useForm<SleepValues>({
    defaultValues: nightBefore(day),
    mode: 'all',
    resolver: yupResolver(sleepValidationSchema),
  })
  const bedTime = formatTime(useWatch({ control: form.control, name: 'startTime' }))
  useNewerValues(form, nightBefore(day, bedTime))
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
