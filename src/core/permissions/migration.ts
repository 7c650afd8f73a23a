import type { StoredSlice } from '../storedState/types'
import { fitBitKey, nativeHealthKitKey } from './healthApps'

export const permissionsStateMigration: StoredSlice['steps'] = {
  0: ({ activities = {}, ...stored }) => ({
    ...stored,
    healthApps: { [nativeHealthKitKey]: activities, [fitBitKey]: {} },
  }),
}
