import type { StoredSlice } from '@/core/storedState/types'

export const logStateMigration: StoredSlice['steps'] = {
  0: (stored) => ({ ...stored, lastLog: null }),
  1: (stored) => ({
    ...stored,
    logs: { ...(stored.logs as object), programPriority: { symptoms: [] } },
  }),
  2: ({ logWeight, logSleep, ...stored }) => stored,
}
