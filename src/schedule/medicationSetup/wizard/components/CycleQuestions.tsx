import { useFormContext } from 'react-hook-form'
import { Keyboard, StyleSheet } from 'react-native'

import { useFormField } from '@/ui/form/useFormField'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import type { Identity } from '@/ui/pickers/options'
import { Spacing } from '@/ui/theme/spacing'
import type { ChosenDays } from '../../../carePlan/types'
import { cycleOptions } from '../../choices'
import { CycleLengthField } from '../../components/CycleLengthField'
import { DayCountField } from '../../components/DayCountField'
import { DaysPicker } from '../../components/DaysPicker'
import { FieldRow } from '../../components/FieldRow'
import { daysOnAndOff } from '../../cycles'
import { isGiven } from '../../typedNumbers'
import type { CycleValues } from '../../types'
import { FollowUp } from './FollowUp'
import { Question } from './Question'

const TEXTS = 'app.mycare.addMedication.steps.cyclicSubFrequency'

function CycleDays({ length }: { length: number }) {
  const { value, error, change } = useFormField<ChosenDays>('chosenDays', {
    validateOnTouchImmediately: true,
  })
  return (
    <DaysPicker
      days={length}
      chosenDays={value}
      onChange={change}
      title={`${TEXTS}.chosenDays.name`}
      error={error}
      testID="SpecificDaysPicker"
    />
  )
}

export function CycleQuestions({ cyclicSubtype, daysInACycle }: CycleValues) {
  const { setValue } = useFormContext<CycleValues>()
  const startAfresh = (subtype: Identity) => {
    const { daysOn, daysOff } = daysOnAndOff(subtype)
    setValue('daysOn', daysOn)
    setValue('daysOff', daysOff)
    setValue('chosenDays', {})
    setValue('daysInACycle', '')
  }

  return (
    <>
      <FormPickerListField
        name="cyclicSubtype"
        data={cycleOptions}
        fieldName={`${TEXTS}.cyclicSubtype.name`}
        placeholder={`${TEXTS}.cyclicSubtype.placeholder`}
        title={`${TEXTS}.cyclicSubtype.title`}
        onChangeEffect={startAfresh}
        onFocus={Keyboard.dismiss}
        testID="CyclicSubFrequency"
      />
      <FollowUp when={cyclicSubtype === 'CUSTOM_PART_OF_A_TREATMENT_CYCLE'}>
        <Question text={`${TEXTS}.daysOn.name`} />
        <FieldRow
          left={
            <DayCountField
              name="daysOn"
              inputName="app.mycare.medicationScreen.daysOn.name"
              placeholder={`${TEXTS}.daysOn.placeholder`}
              containerStyle={styles.answer}
              testID="DaysOn"
            />
          }
          right={
            <DayCountField
              name="daysOff"
              inputName="app.mycare.medicationScreen.daysOff.name"
              placeholder={`${TEXTS}.daysOff.placeholder`}
              containerStyle={styles.answer}
              testID="DaysOff"
            />
          }
        />
      </FollowUp>
      <FollowUp when={cyclicSubtype === 'CUSTOM_CYCLE_DAYS'}>
        <CycleLengthField
          inputName={`${TEXTS}.daysInACycle.name`}
          placeholder={`${TEXTS}.daysInACycle.placeholder`}
          testID="DaysInCycle"
        />
        <FollowUp when={isGiven(daysInACycle)}>
          <CycleDays length={Number(daysInACycle)} />
        </FollowUp>
      </FollowUp>
    </>
  )
}

const styles = StyleSheet.create({ answer: { marginTop: Spacing.s } })
