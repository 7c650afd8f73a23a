const ordinals = [
  'first',
  'second',
  'third',
  'fourth',
  'fifth',
  'sixth',
  'seventh',
  'eighth',
  'ninth',
  'tenth',
  'eleventh',
]

/** A question is stored with the appointment as its text's key. */
type DoctorQuestion = { id: string; value: string }

const questions = (group: string, count: number): DoctorQuestion[] =>
  ordinals.slice(0, count).map((ordinal) => {
    const key = `app.mycare.addAppointment.askMyDoctor.${group}.${ordinal}`
    return { id: key, value: key }
  })

/** What a patient may want to ask, by the type of the appointment. Some types have no questions. */
export const askMyDoctorQuestions: Record<string, DoctorQuestion[] | undefined> = {
  BLOOD_TES: questions('BLOOD_TEST', 5),
  CHEMOTHERAPY: questions('CHEMOTHERAPY', 7),
  COUNSELLING: questions('COUNSELLING', 5),
  DIETICIAN: questions('DIETICIAN', 6),
  GP_VISIT: questions('GP_VISIT', 6),
  HOME_VISIT: questions('HOME_VISIT', 5),
  IMMUNOTHERAPY: questions('IMMUNOTHERAPY', 4),
  NON_SURGICAL_PROCEDURE: questions('NON_SURGICAL_PROCEDURE', 3),
  NURSE_APPOINTMENT: questions('NURSE_APPOINTMENT', 5),
  OCCUPATIONAL_THERAPIST: questions('OCCUPATIONAL_THERAPIST', 5),
  ONCOLOGIST_APPOINTMENT: questions('ONCOLOGIST_APPOINTMENT', 6),
  OTHER_APPOINTMENT: questions('OTHER_APPOINTMENT', 2),
  PHYSIOTHERAPY: questions('PHYSIOTHERAPY', 5),
  'PRE-SURGERY': questions('PRE-SURGERY', 11),
  PSYCHOLOGIST: questions('PSYCHOLOGIST', 5),
  RADIOTHERAPY: questions('RADIOTHERAPY', 5),
  SCAN: questions('SCAN', 5),
  SPECIALIST_APPOINTMENT: questions('SPECIALIST_APPOINTMENT', 5),
  SURGERY: questions('SURGERY', 6),
  TARGETED_THERAPY: questions('TARGETED_THERAPY', 4),
  TELEPHONE_CONSULTATION: questions('TELEPHONE_CONSULTATION', 5),
}
