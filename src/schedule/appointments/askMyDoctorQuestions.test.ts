import mycare from '@/i18n/catalogues/en-GB/mycare.json'
import { appointmentTypes } from '../carePlan/appointmentTypes'
import { askMyDoctorQuestions } from './askMyDoctorQuestions'

test('the questions on offer are those that have a text', () => {
  const written = Object.entries(mycare.addAppointment.askMyDoctor).flatMap(([group, texts]) =>
    Object.keys(texts).map(
      (ordinal) => `app.mycare.addAppointment.askMyDoctor.${group}.${ordinal}`,
    ),
  )
  const offered = Object.values(askMyDoctorQuestions).flatMap((list = []) =>
    list.map(({ id }) => id),
  )
  expect(offered.sort()).toEqual(written.sort())
})

test("every type's list is found by the value that the backend stores", () => {
  const withoutList = appointmentTypes.map(({ id }) => id).filter((id) => !askMyDoctorQuestions[id])
  expect(withoutList).toEqual(['PICC_LINE_PROCEDURE', 'PRE_TREATMENT_APPOINTMENT', 'OTHER'])
})
