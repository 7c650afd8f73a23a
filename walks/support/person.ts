import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AppState, DeviceEventEmitter } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'

import { globalGetCurrentRoute, globalNavigate } from '@/core/navigation/globalNavigation'
import type { Destination, RouteName } from '@/core/navigation/types'
import { layOutSheets } from './sheetLayout'

type Name = string | RegExp

const MOMENT = 50
const SHEET_RISE = 600

/** Lets time pass, in which answers arrive and are drawn. */
export async function wait(milliseconds = 500) {
  for (let passed = 0; passed < milliseconds; passed += MOMENT) {
    await act(() => jest.advanceTimersByTimeAsync(MOMENT))
    await act(() => new Promise(setImmediate))
  }
}

/** Waits until the text stands on the screen, once or more often. */
export const see = (text: Name) => screen.findAllByText(text)

async function pressOn(element: ReactTestInstance) {
  if (layOutSheets()) await wait(SHEET_RISE)
  await userEvent.press(element)
}

export const press = async (name: Name, role = 'button') =>
  pressOn(await screen.findByRole(role, { name }))

/** Where a list has several of that name. */
export async function pressFirst(name: Name) {
  const [first] = await screen.findAllByRole('button', { name })
  await pressOn(first)
}

export const pressTestId = async (testId: Name) => pressOn(await screen.findByTestId(testId))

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

/** Looks at another app and comes back. */
export async function leaveAndReturn() {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls
  for (const appState of ['background', 'active'] as const) {
    await act(async () => {
      for (const [event, tell] of [...listeners]) if (event === 'change') tell(appState)
    })
  }
}
