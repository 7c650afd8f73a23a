import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

import { pressTestId, wait } from './person'

const shownDialog = () => jest.mocked(DateTimePickerAndroid.open).mock.lastCall![0]

/** Opens the date or time field of a test id, and closes its picker again. */
export async function lookAtDate(testId: string) {
  await pressTestId(`${testId}Field`)
  if (Platform.OS === 'android') await act(async () => shownDialog().onDismiss?.())
  else await pressTestId(`${testId}PickerDoneButton`)
  await wait()
}

/** Fills the date or time field of a test id: in Android's dialog, or on the wheel of iOS. */
export async function pickDate(testId: string, moment: string) {
  const date = new Date(moment)
  const event = { nativeEvent: { timestamp: date.getTime(), utcOffset: 0 } }
  await pressTestId(`${testId}Field`)
  if (Platform.OS === 'android') {
    await act(async () => shownDialog().onValueChange?.(event, date))
  } else {
    fireEvent(await screen.findByTestId(`${testId}DatePicker`), 'valueChange', event, date)
    await pressTestId(`${testId}PickerDoneButton`)
  }
  await wait()
}
