import { useFormContext, useWatch } from 'react-hook-form'
import { StyleSheet } from 'react-native'

import { formatTime, isDateCurrent } from '@/core/time/dates'
import { endOfDay, startOfDay } from '@/core/time/days'
import { atClockTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { Spacing } from '@/ui/theme/spacing'
import { FieldPair } from '../../components/FieldPair'
import type { SleepValues } from '../validation'

const texts = 'app.logs.logSleep'
const DATES_SHARE = 0.65

/** The present time of day stands in for one that has not been picked. */
const movedTo = (day: WallTime, time?: WallTime) => atClockTime(day, formatTime(time || Date.now()))

type Props = { onWakeTimeChange: (time: WallTime) => void }

/** When the sleep began and when it ended. Each time of day lies on the date beside it. */
export function NightFields({ onWakeTimeChange }: Props) {
  const { control, getValues, setValue } = useFormContext<SleepValues>()
  const [sleepStart, startTime, sleepEnd] = useWatch({
    control,
    name: ['sleepStart', 'startTime', 'sleepEnd'],
  })
  // Some pickers compare the time of day alone: a bed time of 22:00 would forbid every morning.
  const isOneDay = isDateCurrent(sleepStart, sleepEnd)

  const moveTime = (name: 'startTime' | 'wakeUpTime', day: WallTime) =>
    setValue(name, movedTo(day, getValues(name)), { shouldValidate: true })

  return (
    <>
      <FieldPair
        leftShare={DATES_SHARE}
        left={
          <FormDatePicker
            {...dateField}
            name="sleepStart"
            fieldName={`${texts}.startDate.name`}
            maximumDate={endOfDay(sleepEnd)}
            onChangeEffect={(day) => moveTime('startTime', day)}
            placeholder={`${texts}.startDate.placeholder`}
            testID="sleepStart"
          />
        }
        right={
          <FormDatePicker
            {...timeField}
            name="startTime"
            fieldName={`${texts}.startTime.name`}
            placeholder={`${texts}.startTime.placeholder`}
            testID="sleepStartTime"
            validateOnTouchImmediately
          />
        }
      />
      <FieldPair
        leftShare={DATES_SHARE}
        left={
          <FormDatePicker
            {...dateField}
            name="sleepEnd"
            fieldName={`${texts}.endDate.name`}
            minimumDate={startOfDay(sleepStart)}
            onChangeEffect={(day) => moveTime('wakeUpTime', day)}
            placeholder={`${texts}.endDate.placeholder`}
            testID="sleepEnd"
          />
        }
        right={
          <FormDatePicker
            {...timeField}
            name="wakeUpTime"
            fieldName={`${texts}.endTime.name`}
            initialValue={movedTo(sleepEnd)}
            minimumDate={isOneDay ? startTime : undefined}
            onChangeEffect={onWakeTimeChange}
            placeholder={`${texts}.endTime.placeholder`}
            testID="sleepWakeUpTime"
          />
        }
      />
    </>
  )
}

const styles = StyleSheet.create({ narrow: { paddingLeft: Spacing.s, paddingRight: Spacing.xs } })

const field = { noIcon: true, inputContainerStyle: styles.narrow }
const dateField = { ...field, dateFormat: 'ddd, DD MMM YYYY', validateOnTouchImmediately: true }
const timeField = { ...field, mode: 'time' } as const
