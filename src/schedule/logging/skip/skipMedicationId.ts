export const skipMedicationId = {
  MED_NOT_WITH_ME: 'MED_NOT_WITH_ME',
  SIDE_EFFECTS: 'SIDE_EFFECTS',
  ADVISED_BY_CLINICIAN: 'ADVISED_BY_CLINICIAN',
  OTHER: 'OTHER',
} as const

/** Whether the user is advised to turn to the care team after skipping for this reason. */
export const isOfConcern = (reason?: string | null) =>
  reason === skipMedicationId.SIDE_EFFECTS || reason === skipMedicationId.OTHER
