import { useFormContext } from 'react-hook-form'

import { DAYS_IN_A_WEEK } from '@/core/time/days'
import { defaultTopMargin } from '@/ui/inputs/inputSizes'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { EditedValues } from '../../types'
import type { ErrorMap } from '../../validation/errorMap'
import { ChosenDaysField } from './ChosenDaysField'
import { CycleFields } from './CycleFields'
import { DailyCountFields } from './DailyCountFields'
import { DurationFields } from './DurationFields'
import { TimePickers } from './TimePickers'

type Props = { values: EditedValues; errors: ErrorMap }

/** The fields that say when the doses are due, as the frequency asks for them. */
export function ScheduleFields({ values, errors }: Props) {
  const { setValue } = useFormContext<EditedValues>()
  const { frequency } = values

  if (frequency === 'AS_NEEDED') {
    return (
      <LocalisedText
        translationKey="app.mycare.medicationScreen.asNeededHint"
        typography="smallDescription"
        marginTop={defaultTopMargin}
      />
    )
  }
  return (
    <>
      {frequency === 'DAILY' && <DailyCountFields {...values} />}
      {frequency === 'CYCLIC' && <CycleFields {...values} />}
      {frequency === 'SPECIFIC_DAYS' && <ChosenDaysField days={DAYS_IN_A_WEEK} weekMode />}
      <TimePickers
        times={values.times}
        isCountFree={frequency !== 'DAILY'}
        errors={Array.isArray(errors.times) ? errors.times : undefined}
        onChange={(times) => setValue('times', times)}
      />
      <DurationFields {...values} />
    </>
  )
}
