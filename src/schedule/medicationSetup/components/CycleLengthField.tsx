import { useFormContext } from 'react-hook-form'

import type { CustomTextInputProps } from '@/ui/inputs/textInputProps'
import type { CycleValues } from '../types'
import { DayCountField } from './DayCountField'

type Props = Pick<CustomTextInputProps, 'inputName' | 'placeholder' | 'testID'>

/** A cycle that gets shorter loses its chosen days, some of which may lie beyond its end. */
export function CycleLengthField(props: Props) {
  const { getValues, setValue } = useFormContext<CycleValues>()
  const forgetDaysIfShorter = (length: string) => {
    if (Number(length) < Number(getValues('daysInACycle'))) setValue('chosenDays', {})
  }
  return <DayCountField name="daysInACycle" onChangeEffect={forgetDaysIfShorter} {...props} />
}
