import { createSelector } from '@reduxjs/toolkit'

import { defaultCompare } from '@/core/sorting/sorts'
import { isBefore } from '@/core/time/instants'
import type { WithMyCare } from '../types'

export const getAllMedications = ({ myCare }: WithMyCare) => myCare.medications
/** The medication that was last opened. */
export const getMedicationData = ({ myCare }: WithMyCare) => myCare.medication
export const getAllAppointments = ({ myCare }: WithMyCare) => myCare.appointments
export const getAddAppointmentData = ({ myCare }: WithMyCare) => myCare.addAppointment
export const getCycleData = ({ myCare }: WithMyCare) => myCare.cycleData
export const getItemToAddType = ({ myCare }: WithMyCare) => myCare.itemToAddType
export const getShowHint = ({ myCare }: WithMyCare) => myCare.showHint
export const getCoachMarksState = ({ myCare }: WithMyCare) => myCare.coachMarksState
export const selectMedicationToAddData = ({ myCare }: WithMyCare) => myCare.medicationToAdd
export const getSearchMedicationQuery = ({ myCare }: WithMyCare) =>
  myCare.searchMedication.searchQuery
export const getSearchMedicationResults = ({ myCare }: WithMyCare) =>
  myCare.searchMedication.searchResults

const isBeforeNow = (date: string | null) => isBefore(date, Date.now())

export const getSortedMedications = createSelector([getAllMedications], (medications) =>
  medications
    .filter(({ endDate }) => !isBeforeNow(endDate))
    .sort((a, b) => defaultCompare(a.startDate, b.startDate)),
)

export const getAllCompletedMedications = createSelector([getAllMedications], (medications) =>
  medications.filter(({ endDate }) => isBeforeNow(endDate)),
)

export const getCurrentAsNeededMedications = createSelector([getAllMedications], (medications) =>
  medications.filter(({ frequency }) => frequency === 'AS_NEEDED'),
)

export const getAllActiveAppointments = createSelector([getAllAppointments], (appointments) =>
  appointments.filter(({ startDate }) => !isBeforeNow(startDate)),
)

export const getAllCompletedAppointments = createSelector([getAllAppointments], (appointments) =>
  appointments.filter(({ startDate }) => isBeforeNow(startDate)),
)
