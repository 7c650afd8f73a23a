/*
 * Brings stored schedule state up to the present shape, in numbered steps that each return a new
 * object and carry over the other stored fields.
 */
import type { StoredSlice } from '@/core/storedState/types'
import { initialState } from './initialState'

const { logMedicationGroup, addAppointment } = initialState

export const myCareStateMigration: StoredSlice['steps'] = {
  0: (stored) => ({ ...stored, medicationHowToTakeMethods: [], logMedicationGroup }),
  1: (stored) => ({ ...stored, medicationHowToTakeMethods: [], tzChangeMissedMedications: [] }),
  // Keeps a stored appointment draft, or takes the initial one if there is none, and then sets the
  // custom type on a fresh copy.
  2: (stored) => ({
    ...stored,
    addAppointment: Object.assign({}, stored.addAppointment ?? addAppointment, {
      appointmentTypeCustom: '',
    }),
  }),
}
