import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import type { CalendarDate } from '@/core/time/dates'
import { toWallTime } from '@/core/time/wallTime'
import { Form } from '@/ui/form/Form'
import { useNewerValues, withNewer } from '@/ui/form/useNewerValues'
import type { Renewal } from '@/ui/form/useNewerValues'
import { LogFormPage } from '../../../log/components/LogFormPage'
import { NightFields } from '../components/NightFields'
import { WakeUpMood } from '../components/WakeUpMood'
import { getStartTime } from '../night'
import { sleepValidationSchema } from '../validation'
import type { SleepValues } from '../validation'

const nightBefore = (day: CalendarDate): SleepValues => ({
  sleepStart: getStartTime(day),
  startTime: getStartTime(day),
  sleepEnd: toWallTime(day),
  wakeUpTime: '',
})

/** An untouched night follows the day, as a form may stay open until the next morning. */
const withNewerNight = (typed: SleepValues, renewal: Renewal<SleepValues>) =>
  withNewer(typed, renewal, [['sleepStart', 'startTime', 'sleepEnd', 'wakeUpTime']])

type Props = {
  day: CalendarDate
  mood: number | null
  onMoodChange: (mood: number) => void
  onSave: (values: SleepValues) => void
}

export function LogSleep({ day, mood, onMoodChange, onSave }: Props) {
  const form = useForm<SleepValues>({
    defaultValues: nightBefore(day),
    mode: 'all',
    resolver: yupResolver(sleepValidationSchema),
  })
  useNewerValues(form, nightBefore(day), withNewerNight)
  const { isValid } = form.formState

  return (
    <LogFormPage
      canSave={isValid && mood !== null}
      onSave={() => void form.handleSubmit(onSave)()}
      title="app.logs.logSleep.title"
    >
      <Form form={form}>
        <NightFields />
      </Form>
      <WakeUpMood onChange={onMoodChange} value={mood} />
    </LogFormPage>
  )
}
