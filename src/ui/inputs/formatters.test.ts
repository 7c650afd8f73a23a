import {
  formatToAlphanumeric,
  formatToAlphanumericWithSymbols,
  formatToDecimalsOnly,
  formatToSentenceCase,
} from './formatters'
import { applyMask, unmask } from './mask'

test.each([
  [formatToAlphanumeric, 'Zoë A-1\nB_2 😀', 'ZoA1B2'],
  [
    formatToAlphanumericWithSymbols,
    '‘Zoë’ #1_+a@b.org (it\'s "ok"?) 😀',
    "‘Zo’ 1+a@b.org (it's ok?) ",
  ],
  [formatToDecimalsOnly, '-1.5', '15'],
  [formatToSentenceCase, 'AFTER_FOOD', 'After food'],
])('%p cleans a text', (format, typed, cleaned) => {
  expect(format(typed)).toBe(cleaned)
})

const digit = /\d/
const date = [digit, digit, '/', digit, digit]

test.each([
  ['3', '3', '3'],
  ['31', '31', '31'],
  ['31/', '31', '31'],
  ['311', '311', '31/1'],
  ['3x1/12', '3112', '31/12'],
  ['31/129', '3112', '31/12'],
])('a mask takes %p as %p and shows %p', (text, typed, shown) => {
  expect(unmask(text, date)).toBe(typed)
  expect(applyMask(typed, date)).toBe(shown)
})
