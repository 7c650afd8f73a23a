import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import type { AndroidNativeProps } from '@react-native-community/datetimepicker'
import { render } from '@testing-library/react-native'

import { SystemDatePicker } from './index.android'

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}))

const value = new Date('2024-03-05T09:00:00Z')
const later = new Date('2024-03-06T09:00:00Z')

test.each<[string, (dialog: AndroidNativeProps) => void, string[]]>([
  ['a chosen date', (dialog) => dialog.onValueChange?.({} as never, later), ['closed', 'changed']],
  ['a dismissed dialog', (dialog) => dialog.onDismiss?.(), ['closed']],
  ['a dialog that fails', (dialog) => dialog.onError?.(new Error('No activity')), ['closed']],
])('%s ends the picker', (_, answer, told) => {
  const reports: string[] = []
  render(
    <SystemDatePicker
      mode="date"
      onChange={(date) => reports.push(date === later ? 'changed' : 'wrong')}
      onClose={() => reports.push('closed')}
      value={value}
    />,
  )
  const [dialog] = jest.mocked(DateTimePickerAndroid.open).mock.lastCall!
  answer(dialog)
  expect(reports).toEqual(told)
})
