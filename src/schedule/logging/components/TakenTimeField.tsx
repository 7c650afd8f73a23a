import { StyleSheet } from 'react-native'

import { isDateCurrent } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import { device } from '@/platform/device'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { value: Date; onChange: (takeTime: Instant) => void }

/** Today it reaches up to now. Pickers compare limits by the clock alone, so other days get none. */
export const TakenTimeField = ({ value, onChange }: Props) => (
  <DatePicker
    containerStyle={styles.field}
    fieldName="app.mycare.logMedicationModal.time.name"
    maximumDate={isDateCurrent(value) ? new Date() : undefined}
    mode="time"
    onChange={onChange}
    placeholder="app.mycare.logMedicationModal.time.placeholder"
    showMeridiem
    testID="LogMedicationTime"
    value={value}
  />
)

const styles = StyleSheet.create({
  field: { alignSelf: 'center', width: device.isTablet ? rem(300) : '100%', marginTop: Spacing.s },
})
