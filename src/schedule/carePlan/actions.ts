import { createAction } from '@reduxjs/toolkit'

import type {
  Appointment,
  CarePlan,
  CoachMarksState,
  ItemToAdd,
  MedicationRecord,
  MedicationToAdd,
  SaveOptions,
} from './types'

/** Saves the medication that the wizard has gathered. */
export const addMedication = createAction<SaveOptions | undefined>('ADD_MEDICATION')

/** Every dose has moved to its clock time in this zone. */
export const medicationsMovedToZone = createAction<string>('MEDICATIONS_MOVED_TO_ZONE')

export const setMedicationToAddData = createAction<Partial<MedicationToAdd>>(
  'SET_MEDICATION_TO_ADD_DATA',
)
export const clearMedicationToAddData = createAction('CLEAR_MEDICATION_TO_ADD_DATA')

export const setSelectedMedication = createAction<MedicationRecord>('SET_SELECTED_MEDICATION')
export const setEditMedication = createAction<{ medication: MedicationRecord; careplan: CarePlan }>(
  'SET_EDIT_MEDICATION',
)
export const resetCurrentCarePlan = createAction('RESET_CURRENT_CARE_PLAN')

export const setEditNextCycleDate = createAction<{ startDate: string; cycleId?: string }>(
  'SET_EDIT_NEXT_CYCLE_DATE',
)
export const resetEditCycleError = createAction('RESET_EDIT_CYCLE_ERROR')

export const setSearchMedicationQuery = createAction<{ searchQuery: string }>(
  'SET_SEARCH_MEDICATION_QUERY',
)
export const resetSearchMedicationQuery = createAction('RESET_SEARCH_MEDICATION_QUERY')

export const setEditAppointmentData = createAction<Appointment>('SET_EDIT_APPOINTMENT_DATA')
export const setInitialAddAppointmentData = createAction('SET_INITIAL_ADD_APPOINTMENT_DATA')

export const setAddItemType = createAction<ItemToAdd>('SET_ADD_ITEM_TYPE')
export const setShowHint = createAction('SET_SHOW_HINT')
export const resetShowHint = createAction('RESET_SHOW_HINT')
export const setCoachMarksState = createAction<CoachMarksState>('SET_SHOULD_SHOW_COACH_MARKS')
