import { answerOfLog, toAnswerLog } from './answerLogs'
import type { StandardQuestion } from './types'

const question = (logTypeIdentifier: string): StandardQuestion => ({
  index: 1,
  logTypeIdentifier,
  title: 'app.general.next',
})
const lateEvening = new Date(2026, 5, 17, 23, 30, 5, 120)

test('an answer bears the time of the phone’s clock, and its event unless that is the default', () => {
  const log = {
    logTypeIdentifier: 'MOBILITY',
    date: '2026-06-17T23:30:05.120Z',
    data: { value: 3 },
  }
  expect(toAnswerLog(question('MOBILITY'), 3, 'default', lateEvening)).toStrictEqual(log)
  expect(toAnswerLog(question('MOBILITY'), 3, 'e1', lateEvening)).toStrictEqual({
    ...log,
    questionnaireUserEventId: 'e1',
  })
})

test.each([
  [0, '0.00'],
  [29, '0.29'],
  [57, '0.57'],
  [100, '1.00'],
])('a health of %i is posted as "%s", and comes back as it was', (answer, posted) => {
  expect(toAnswerLog(question('HEALTH_TODAY'), answer, 'e1', lateEvening).data.value).toBe(posted)
  expect(answerOfLog('HEALTH_TODAY', posted)).toBe(answer)
})
