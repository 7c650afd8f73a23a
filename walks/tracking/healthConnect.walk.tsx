import { requestPermission, revokeAllPermissions } from 'react-native-health-connect'

import { Route } from '@/core/navigation/routes'
import { getNativeHealthKitPermissionState } from '@/core/permissions/selectors'
import { PRESS_WINDOW } from '@/ui/buttons/PrimaryButton'
import { readLogs } from '@e2e/tracking/storedLogs'
import { arriveAt, goTo, press, pressTestId, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

// The store is chosen once, by the phone's version: this phone is newer than that of the others.
jest.mock('expo-device', () => ({ ...jest.requireActual('expo-device'), osVersion: '14' }))
jest.mock('react-native-health-connect', () => ({
  getSdkStatus: async () => 3,
  initialize: async () => true,
  requestPermission: jest.fn(),
  revokeAllPermissions: jest.fn(),
  async aggregateRecord() {
    if (!mockStore.isPermitted) throw new Error('The caller has no permission to read steps')
    return { COUNT_TOTAL: 4321 }
  },
}))

const mockStore = { isPermitted: false }
const turnSwitch = () => press(/Health Connect/, 'switch').then(() => wait(PRESS_WINDOW))

walk(
  'Health Connect stays off when it is refused, gives its steps once allowed, and is revoked',
  async ({ control, getState }) => {
    await goTo(Route.LogSteps)
    await see(/we need to use the Health connect/)
    await pressTestId('AllowActivityPermission')
    await arriveAt(Route.SettingsConnectedDevices)
    await turnSwitch()
    await see(/No data is currently available/)
    expect(getNativeHealthKitPermissionState(getState())).toBe('DECLINED')

    mockStore.isPermitted = true
    await turnSwitch()
    await goTo(Route.LogSteps)
    await see('4,320 steps')
    await see('Connected to Health Connect')
    const types = new Set((await readLogs(control)).map(({ logType }) => logType))
    expect([...types]).toEqual(['STEPS_GOOGLE_FIT'])
    // Once for each turn of the switch, and never by the sync.
    expect(requestPermission).toHaveBeenCalledTimes(2)

    await press(/4,320 steps/)
    await turnSwitch()
    expect(revokeAllPermissions).toHaveBeenCalledTimes(1)
  },
  { signedInAs: 'empty', onlyOn: 'android' },
)
