import { appointmentValidationSchema } from './appointmentValidationSchema'
import { toFormValues } from './formValues'

const startTime = '2026-06-17T09:00:00.000Z'
const bare = { appointmentType: 'SCAN', date: startTime, startTime }

test('an appointment with nothing but a type and a start can be saved, and lasts an hour', () => {
  const values = toFormValues({ ...bare, endTime: null, notes: null, appointmentQuestions: null })
  expect(appointmentValidationSchema.validateSync(values).endTime).toBe('2026-06-17T10:00:00.000Z')
})

test('notes end at 800 characters', () => {
  const check = (length: number) => () =>
    appointmentValidationSchema.validateSync(toFormValues({ ...bare, notes: 'x'.repeat(length) }))
  expect(check(800)).not.toThrow()
  expect(check(801)).toThrow("Note can't be more than 800 characters long")
})
