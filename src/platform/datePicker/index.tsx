import DateTimePicker from '@react-native-community/datetimepicker'

import type { SystemDatePickerProps } from './types'

/** Whether the picker lies over the screen by itself; otherwise its caller gives it a place. */
export const isDialog = false

/** A wheel. */
export const SystemDatePicker = ({ onChange, onClose, ...props }: SystemDatePickerProps) => (
  <DateTimePicker
    {...props}
    display="spinner"
    onValueChange={(_, date) => onChange(date)}
    themeVariant="light"
  />
)
