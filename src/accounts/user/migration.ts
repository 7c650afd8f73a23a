import type { StoredSlice } from '@/core/storedState/types'

export const userStateMigration: StoredSlice['steps'] = {
  0: (stored) => ({ ...stored, disableNotes: {} }),
  1: (stored) => ({ ...stored, projects: [] }),
  2: (stored) => ({ ...stored, phoneNumber: '' }),
  3: ({ defaultUnitsSet, ...stored }) => stored,
}
