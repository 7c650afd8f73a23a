export type DatePickerMode = 'date' | 'time'

export type SystemDatePickerProps = {
  mode: DatePickerMode
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  onChange: (date: Date) => void
  /** The user has finished, where the system's picker has a way to say so. */
  onClose: () => void
  accessibilityLabel?: string
  testID?: string
}
