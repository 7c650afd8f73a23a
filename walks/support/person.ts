import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'

import { globalGetCurrentRoute, globalNavigate } from '@/core/navigation/globalNavigation'
import type { Destination, RouteName } from '@/core/navigation/types'

type Name = string | RegExp

const MOMENT = 50

/** Lets time pass, in which answers arrive and are drawn. */
export async function wait(milliseconds = 500) {
  for (let passed = 0; passed < milliseconds; passed += MOMENT) {
    await act(() => jest.advanceTimersByTimeAsync(MOMENT))
    await act(() => new Promise(setImmediate))
  }
}

/** Waits until the text stands on the screen, once or more often. */
export const see = (text: Name) => screen.findAllByText(text)

export const press = async (name: Name, role = 'button') =>
  userEvent.press(await screen.findByRole(role, { name }))

export const pressTestId = async (testId: Name) =>
  userEvent.press(await screen.findByTestId(testId))

/** Puts a text in place of what the field of that label holds. */
export const type = async (label: Name, text: string) =>
  userEvent.paste(await screen.findByLabelText(label), text)

/** Android's; on iOS nothing hears it. */
export const pressBackKey = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'))

export const arriveAt = (route: RouteName) =>
  waitFor(() => expect(globalGetCurrentRoute()?.name).toBe(route))

/** Opens a screen by `globalNavigate`. */
export async function goTo(...destination: Destination) {
  await act(async () => globalNavigate(...destination))
  await arriveAt(destination[0])
}
