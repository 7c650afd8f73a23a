import type { StoredSlice } from '@/core/storedState/types'

export const programmesStateMigration: StoredSlice['steps'] = {
  // An older record may hold an invitation under way; the fields that it lacks start as new.
  0: (stored) => stored,
}
