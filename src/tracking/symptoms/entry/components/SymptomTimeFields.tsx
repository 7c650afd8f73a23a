import { useEffect } from 'react'
import { useFormContext } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'

import { formatCalendarDate, isDateCurrent } from '@/core/time/dates'
import { setTimeToDate } from '@/core/time/instants'
import { toWallTime } from '@/core/time/wallTime'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { textRoom } from '@/ui/theme/typography'
import type { SymptomFormValues } from '../symptomTime'

const texts = 'app.logs.logSymptomInformation.time'

type Props = { moment: Date; onChange: (moment: Date) => void }

/** The day and the time of day of one moment, side by side where there is room. */
export function SymptomTimeFields({ moment, onChange }: Props) {
  const { setValue, trigger, formState } = useFormContext<SymptomFormValues>()
  const now = new Date()
  const day = formatCalendarDate(moment)

  // Another day can put the time into the future, or take it out.
  useEffect(() => {
    trigger()
  }, [day, trigger])

  const changeDay = (picked: string) => {
    const moved = setTimeToDate(picked, moment, 'second')
    onChange(moved)
    // The time's picker compares whole moments with its limit.
    setValue('time', toWallTime(moved))
  }

  return (
    <>
      <LocalisedText
        translationKey={`${texts}.name`}
        marginTop={Spacing.xl}
        typography="descriptionSemiBold"
      />
      <View style={styles.row}>
        <FormDatePicker
          name="date"
          containerStyle={styles.date}
          customError={formState.errors.date?.message}
          maximumDate={now}
          onChangeEffect={changeDay}
          placeholder={`${texts}.placeholder`}
          testID="SymptomDate"
        />
        <FormDatePicker
          name="time"
          containerStyle={styles.time}
          customError={formState.errors.time?.message}
          maximumDate={isDateCurrent(moment) ? now : undefined}
          mode="time"
          onChangeEffect={(time) => onChange(setTimeToDate(moment, time))}
          placeholder={`${texts}.placeholder`}
          testID="SymptomTime"
        />
      </View>
    </>
  )
}

const field = { flexGrow: 1, marginTop: Spacing.s }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: Spacing.s },
  date: { ...field, flexBasis: textRoom(160) },
  time: { ...field, flexBasis: textRoom(120) },
})
