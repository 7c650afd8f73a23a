import { useController } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { DAYS_IN_A_WEEK } from '@/core/time/days'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { FormPickerWheel } from '@/ui/pickers/FormPickerWheel'
import { intervalOptions } from '../../choices'
import { DaysPicker } from '../../components/DaysPicker'
import type { CycleValues, FrequencyValues } from '../../types'
import { FollowUp } from './FollowUp'
import { frequencyOptions } from './frequencyOptions'
import { Question } from './Question'

const STEPS = 'app.mycare.addMedication.steps'

function Weekdays() {
  const { field, fieldState } = useController<CycleValues, 'chosenDays'>({ name: 'chosenDays' })
  return (
    <DaysPicker
      weekMode
      days={DAYS_IN_A_WEEK}
      chosenDays={field.value}
      onChange={field.onChange}
      error={fieldState.error?.message}
      testID="SpecificDaysPicker"
    />
  )
}

export const NonCyclicQuestions = ({ frequency }: Pick<FrequencyValues, 'frequency'>) => (
  <>
    <FormPickerListField
      name="frequency"
      data={frequencyOptions}
      fieldName={`${STEPS}.nonCyclicFrequency.frequency.name`}
      placeholder={`${STEPS}.nonCyclicFrequency.frequency.placeholder`}
      title={`${STEPS}.nonCyclicFrequency.frequency.title`}
      onFocus={Keyboard.dismiss}
      testID="Frequency"
    />
    <FollowUp when={frequency === 'INTERVAL_DAYS'}>
      <FormPickerWheel
        name="howOften"
        data={intervalOptions}
        fieldName={`${STEPS}.howOften.howOften.name`}
        placeholder={`${STEPS}.howOften.howOften.placeholder`}
        title={`${STEPS}.howOften.howOften.title`}
        onFocus={Keyboard.dismiss}
        testID="HowOften"
      />
    </FollowUp>
    <FollowUp when={frequency === 'SPECIFIC_DAYS'}>
      <Question text={`${STEPS}.selectDaysOfWeek.title`} />
      <Weekdays />
    </FollowUp>
  </>
)
