import { StyleSheet } from 'react-native'

import { device } from '@/platform/device'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { dayInWords } from '../timeInWords'

type Props = {
  value: Date | null
  onChange: (clockTime: string) => void
  /** The latest time of day that can be picked. */
  maximumDate?: Date
}

/** Its picker asks for the time of day alone; the field names the day that this means. */
export const TakenTimeField = ({ value, ...props }: Props) => (
  <DatePicker
    {...props}
    containerStyle={styles.field}
    dateFormat={value ? `HH:mma [${dayInWords(value)}]` : undefined}
    fieldName="app.mycare.logMedicationModal.time.name"
    isOptional
    mode="time"
    placeholder="app.mycare.logMedicationModal.time.placeholder"
    testID="LogMedicationTime"
    value={value}
  />
)

const styles = StyleSheet.create({
  field: { alignSelf: 'center', width: device.isTablet ? rem(300) : '100%', marginTop: Spacing.s },
})
