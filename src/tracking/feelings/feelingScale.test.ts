import { aLog } from '@test/logs'
import { feelingColor, feelingText, needsStrugglingNotice } from './feelingScale'

test.each([
  ['0.29', '29% in control', 'accent_redAlert'],
  ['0.33', '33% in control', 'accent_redAlert'],
  ['0.34', '34% in control', 'accent_orange'],
  [0.66, '66% in control', 'accent_orange'],
  [0.67, '67% in control', 'accent_green'],
])('a feeling of %p in a list', (value, text, color) => {
  const log = aLog('FEELING', { value })
  expect([feelingText(log), feelingColor(log)]).toEqual([text, color])
})

test.each([
  [40, 'UK_IRE', true],
  [41, 'UK_IRE', false],
  [10, 'US', false],
  [10, null, false],
])('the notice for %i in %s', (value, territory, isNeeded) => {
  expect(needsStrugglingNotice(value, territory)).toBe(isNeeded)
})
