import { useFormContext } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import type { Identity } from '@/ui/pickers/options'
import { dailyCountOptions } from '../../choices'
import { NumberField } from '../../components/NumberField'
import type { EditedValues } from '../../types'
import { timesForCount } from '../timesForCount'

const TEXTS = 'app.mycare.medicationScreen'

/** The number of doses a day, which the list of reminders follows. */
export function DailyCountFields({ dailyNumberOfTimes, times }: EditedValues) {
  const { setValue } = useFormContext<EditedValues>()
  const followCount = (entered: Identity) => {
    const count = Number(entered)
    // "Other" itself and a half-typed text are no count yet.
    if (!count) return
    setValue('dailyNumberOfTimesManual', String(count))
    setValue('times', timesForCount(times, count, new Date()))
  }

  return (
    <>
      <FormPickerListField
        name="dailyNumberOfTimes"
        data={dailyCountOptions}
        fieldName={`${TEXTS}.dailyNumberOfTimes.name`}
        placeholder={`${TEXTS}.dailyNumberOfTimes.placeholder`}
        title={`${TEXTS}.dailyNumberOfTimes.title`}
        onChangeEffect={followCount}
        onFocus={Keyboard.dismiss}
        testID="DailyNumberOfTimes"
      />
      {dailyNumberOfTimes === 'OTHER' && (
        <NumberField
          name="dailyNumberOfTimesManual"
          inputName={`${TEXTS}.dailyNumberOfTimes.name`}
          placeholder={`${TEXTS}.dailyNumberOfTimesManual.placeholder`}
          onChangeEffect={followCount}
          testID="DailyNumberOfTimesManualInput"
        />
      )}
    </>
  )
}
