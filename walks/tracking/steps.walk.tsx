import { screen } from '@testing-library/react-native'
import { PermissionsAndroid, Platform } from 'react-native'

import { setModal } from '@/core/modals/actions'
import { globalIsInside } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { getNativeHealthKitPermissionState } from '@/core/permissions/selectors'
import { readLogs } from '@e2e/tracking/storedLogs'
import { arriveAt, goTo, press, pressTestId, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const phone =
  Platform.OS === 'ios'
    ? { hint: /using health kit$/, store: 'Apple Health', logType: 'STEPS_APPLE_HEALTH' }
    : { hint: /we need to use the Google Fit/, store: 'Google Fit', logType: 'STEPS_GOOGLE_FIT' }

const prompt = setModal('HEALTH_KIT_PERMISSION_MODAL')

walk(
  "the prompt leads to the switch of the phone's own store, whose steps arrive under its type",
  async ({ control, getState }) => {
    jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true)
    await goTo(Route.LogSteps)
    await see(phone.hint)
    await pressTestId('AllowActivityPermission')
    await arriveAt(Route.SettingsConnectedDevices)
    expect(globalIsInside(StackNavigatorRoute.Track)).toBe(true)
    await press(new RegExp(phone.store), 'switch')
    await wait()
    await goTo(Route.LogSteps)
    await see('4,320 steps')
    await see(`Connected to ${phone.store}`)
    const types = new Set((await readLogs(control)).map(({ logType }) => logType))
    expect([...types]).toEqual([phone.logType])

    await press(/4,320 steps/)
    await press(new RegExp(phone.store), 'switch')
    expect(getNativeHealthKitPermissionState(getState())).toBe('DECLINED')
  },
  { signedInAs: 'empty' },
)

walk(
  'the prompt is put off once, declined by closing it again, and then not shown any more',
  async ({ dispatch, getState }) => {
    for (const state of ['POSTPONED', 'DECLINED']) {
      await dispatch(prompt)
      await press('Close')
      await wait()
      expect(getNativeHealthKitPermissionState(getState())).toBe(state)
    }
    await dispatch(prompt)
    await wait()
    expect(screen.queryByText('Share your steps')).toBeNull()
    expect(getState().modals.currentModal).toBeNull()
  },
  { signedInAs: 'empty' },
)

for (const [modal, button] of [
  ['HEALTH_KIT_PERMISSION_MODAL', 'Yes, please'],
  ['FITBIT_ERROR_MODAL', 'Go to settings'],
] as const) {
  walk(
    `on the home screen, "${button}" leads to the switches in the settings`,
    async ({ dispatch, getState }) => {
      await dispatch(setModal(modal))
      await press(button)
      await arriveAt(Route.SettingsConnectedDevices)
      expect(globalIsInside(StackNavigatorRoute.Settings)).toBe(true)
      expect(getState().modals.currentModal).toBeNull()
    },
    { signedInAs: 'empty' },
  )
}
