import type { StoredSlice } from '@/core/storedState/types'

export const reportsStateMigration: StoredSlice['steps'] = {
  // These sections had other shapes. The restore fills an empty record with the initial values.
  0: (stored) => ({ ...stored, sleep: {}, bloodPressure: {}, medications: {}, stepsTotal: {} }),
}
