import { useFormContext } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import type { Identity } from '@/ui/pickers/options'
import { cycleOptions } from '../../choices'
import { CycleLengthField } from '../../components/CycleLengthField'
import { DayCountField } from '../../components/DayCountField'
import { FieldRow } from '../../components/FieldRow'
import { daysOnAndOff } from '../../cycles'
import type { CycleValues } from '../../types'
import { ChosenDaysField } from './ChosenDaysField'

const TEXTS = 'app.mycare.medicationScreen'

const dayCount = (name: 'daysOn' | 'daysOff') => (
  <DayCountField
    name={name}
    inputName={`${TEXTS}.${name}.name`}
    placeholder={`${TEXTS}.${name}.placeholder`}
    testID={`${name}Input`}
  />
)

export function CycleFields({ cyclicSubtype, daysInACycle }: CycleValues) {
  const { setValue } = useFormContext<CycleValues>()
  const followKind = (subtype: Identity) => {
    const { daysOn, daysOff } = daysOnAndOff(subtype)
    setValue('daysOn', daysOn)
    setValue('daysOff', daysOff)
  }

  return (
    <>
      <FormPickerListField
        name="cyclicSubtype"
        data={cycleOptions}
        fieldName={`${TEXTS}.cycleIntervals.name`}
        placeholder={`${TEXTS}.cycleIntervals.placeholder`}
        title={`${TEXTS}.cycleIntervals.title`}
        onChangeEffect={followKind}
        onFocus={Keyboard.dismiss}
        testID="CyclicSubFrequencyDropdown"
      />
      {cyclicSubtype === 'CUSTOM_PART_OF_A_TREATMENT_CYCLE' && (
        <FieldRow left={dayCount('daysOn')} right={dayCount('daysOff')} />
      )}
      {cyclicSubtype === 'CUSTOM_CYCLE_DAYS' && (
        <>
          <CycleLengthField
            inputName={`${TEXTS}.daysInACycle.name`}
            placeholder={`${TEXTS}.daysInACycle.placeholder`}
            testID="DaysInCycleInput"
          />
          <ChosenDaysField days={Number(daysInACycle)} />
        </>
      )}
    </>
  )
}
