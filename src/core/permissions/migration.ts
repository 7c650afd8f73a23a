import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import type { StoredSlice } from '../storedState/types'
import { fitBitKey } from './healthApps'

export const permissionsStateMigration: StoredSlice['steps'] = {
  0: ({ activities = {}, ...stored }) => ({
    ...stored,
    healthApps: { [nativeHealthKitKey]: activities, [fitBitKey]: {} },
  }),
}
