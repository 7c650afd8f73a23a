import { answerLine } from './answerLines'

test.each([
  ['HEALTH_TODAY', '0.57', undefined, '57%'],
  ['HEALTH_TODAY', 0, undefined, '0%'],
  ['HEALTH_TODAY', '1.00', { about: 'The best' }, '100%'],
  ['MOBILITY', 2, { about: 'A little' }, 'A little'],
  ['29_OVERALL_HEALTH_RATE', 4, undefined, '4'],
])('%s with the value %j and the level %j reads %j', (logType, value, level, line) => {
  const log = { logId: 1, logTypeId: 1, logTypeName: '', logType, data: { value }, level }
  expect(answerLine(log)).toBe(line)
})
