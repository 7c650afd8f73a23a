import type { StoredSlice } from '@/core/storedState/types'

export const timezoneStateMigration: StoredSlice['steps'] = {
  0: (stored) => ({ ...stored, scheduleAdjusted: false }),
}
