import { daysBetween, endOfDay, startOfDay } from '@/core/time/days'
import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { DayCountField } from '../../components/DayCountField'
import { FieldRow } from '../../components/FieldRow'
import { readCount } from '../../typedNumbers'
import type { EditedValues } from '../../types'

const TEXTS = 'app.mycare.medicationScreen'

function NumberOfDays({ numberOfDays, startDate }: EditedValues) {
  const remaining = readCount(numberOfDays) - daysBetween(startDate, new Date())
  return (
    <>
      <DayCountField
        name="numberOfDays"
        inputName={`${TEXTS}.numberOfDays.name`}
        placeholder={`${TEXTS}.numberOfDays.placeholder`}
        testID="NumberOfDaysInput"
      />
      {remaining > 0 && (
        <LocalisedText
          translationKey={`${TEXTS}.numberOfDays.remaining`}
          options={{ count: remaining }}
          typography="smallDescription"
          color="primary_purple"
          marginTop={Spacing.xs}
        />
      )}
    </>
  )
}

/** When a scheduled medication starts, and what ends it: a number of days or cycles, or a date. */
export function DurationFields(values: EditedValues) {
  const { frequency, startDate, endDate } = values
  const start = (
    <FormDatePicker
      name="startDate"
      fieldName={`${TEXTS}.startDate.name`}
      placeholder={`${TEXTS}.startDate.placeholder`}
      maximumDate={endDate ? endOfDay(endDate) : undefined}
      noIcon
      testID="StartDate"
    />
  )

  switch (frequency) {
    case 'DAILY':
      return (
        <>
          {start}
          <NumberOfDays {...values} />
        </>
      )
    case 'CYCLIC':
      return (
        <>
          {start}
          <DayCountField
            name="numberOfCycles"
            inputName={`${TEXTS}.numberOfCycles.name`}
            placeholder={`${TEXTS}.numberOfCycles.placeholder`}
            testID="NumberOfCyclesInput"
          />
        </>
      )
    default:
      return (
        <FieldRow
          left={start}
          right={
            <FormDatePicker
              name="endDate"
              fieldName={`${TEXTS}.endDate.name`}
              placeholder={`${TEXTS}.endDate.placeholder`}
              minimumDate={startOfDay(startDate)}
              isOptional
              noIcon
              testID="EndDate"
            />
          }
        />
      )
  }
}
