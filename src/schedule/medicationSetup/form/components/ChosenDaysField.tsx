import { useFormField } from '@/ui/form/useFormField'
import type { ChosenDays } from '../../../carePlan/types'
import { DaysPicker } from '../../components/DaysPicker'

export function ChosenDaysField(props: { days: number; weekMode?: boolean }) {
  const { value, change } = useFormField<ChosenDays>('chosenDays')
  return (
    <DaysPicker
      {...props}
      chosenDays={value}
      onChange={change}
      title="app.mycare.medicationScreen.specificDaysPicker"
      testID="SpecificDaysPicker"
    />
  )
}
