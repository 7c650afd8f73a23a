/** The backend stores these values as they stand, the two odd ones too. */
export const appointmentTypesNames = {
  BLOOD_TEST: 'BLOOD_TES',
  CHEMOTHERAPY: 'CHEMOTHERAPY',
  COUNSELLING: 'COUNSELLING',
  DIETICIAN: 'DIETICIAN',
  GP_VISIT: 'GP_VISIT',
  HOME_VISIT: 'HOME_VISIT',
  IMMUNOTHERAPY: 'IMMUNOTHERAPY',
  NON_SURGICAL_PROCEDURE: 'NON_SURGICAL_PROCEDURE',
  NURSE_APPOINTMENT: 'NURSE_APPOINTMENT',
  OCCUPATIONAL_THERAPIST: 'OCCUPATIONAL_THERAPIST',
  ONCOLOGIST_APPOINTMENT: 'ONCOLOGIST_APPOINTMENT',
  PHYSIOTHERAPY: 'PHYSIOTHERAPY',
  PICC_LINE_PROCEDURE: 'PICC_LINE_PROCEDURE',
  PRE_SURGERY: 'PRE-SURGERY',
  PRE_TREATMENT_APPOINTMENT: 'PRE_TREATMENT_APPOINTMENT',
  PSYCHOLOGIST: 'PSYCHOLOGIST',
  RADIOTHERAPY: 'RADIOTHERAPY',
  SCAN: 'SCAN',
  SPECIALIST_APPOINTMENT: 'SPECIALIST_APPOINTMENT',
  SURGERY: 'SURGERY',
  TARGETED_THERAPY: 'TARGETED_THERAPY',
  TELEPHONE_CONSULTATION: 'TELEPHONE_CONSULTATION',
  OTHER: 'OTHER',
} as const

type AppointmentType = (typeof appointmentTypesNames)[keyof typeof appointmentTypesNames]

function keyEndOf(type: AppointmentType) {
  if (type === 'BLOOD_TES') return 'BLOOD_TEST'
  return type === 'OTHER' ? 'OTHER_APPOINTMENT' : type
}

export const appointmentTypes = Object.values(appointmentTypesNames).map((id) => ({
  id,
  title: `app.mycare.appointments.types.${keyEndOf(id)}` as const,
}))

/** The text key of a type; one that the app does not know stands for itself. */
export function getAppointmentTitle(type: string): string {
  if (!type) return 'app.mycare.appointments.types.UNNAMED'
  const listed = type === 'OTHER_APPOINTMENT' ? appointmentTypesNames.OTHER : type
  return appointmentTypes.find(({ id }) => id === listed)?.title ?? type
}

type Named = { appointmentType: string; appointmentTypeCustom?: string | null }

/** The user's own words for an appointment of no listed type, else its type's text key. */
export const showAppointmentTitle = ({ appointmentType, appointmentTypeCustom }: Named) =>
  (appointmentType === appointmentTypesNames.OTHER && appointmentTypeCustom) ||
  getAppointmentTitle(appointmentType)
