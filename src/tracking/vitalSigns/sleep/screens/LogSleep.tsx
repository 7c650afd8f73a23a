import { yupResolver } from '@hookform/resolvers/yup'
import { useForm, useWatch } from 'react-hook-form'

import { formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import type { WallTime } from '@/core/time/wallTime'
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
  onWakeTimePick: (time: WallTime, isDayPicked: boolean) => void
  onSave: (values: SleepValues) => void
}

export function LogSleep({ day, mood, onMoodChange, onWakeTimePick, onSave }: Props) {
  const form = useForm<SleepValues>({
    defaultValues: nightBefore(day),
    mode: 'all',
    resolver: yupResolver(sleepValidationSchema),
  })
  const bedTime = formatTime(useWatch({ control: form.control, name: 'startTime' }))
  const night = nightBefore(day, bedTime)
  useNewerValues(form, night)
  const { isValid } = form.formState

  const pickWakeTime = (time: WallTime) => {
    const { sleepEnd, wakeUpTime } = form.getValues()
    // A picker also tells of the time on which it opens.
    if (!wakeUpTime || formatTime(time) === formatTime(wakeUpTime)) return
    onWakeTimePick(time, sleepEnd !== night.sleepEnd)
  }

  return (
    <LogFormPage
      canSave={isValid && mood !== null}
      onSave={() => void form.handleSubmit(onSave)()}
      title="app.logs.logSleep.title"
    >
      <Form form={form}>
        <NightFields onWakeTimeChange={pickWakeTime} />
      </Form>
      <WakeUpMood onChange={onMoodChange} value={mood} />
    </LogFormPage>
  )
}
