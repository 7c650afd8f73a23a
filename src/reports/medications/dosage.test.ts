/*
 * Checks how dosages are written: trimmed of needless zeros, without a unit, compound, missing or
 * blank.
 */
import { formatDosage } from './dosage'

it.each([
  ['0.50', 'mg', '0.5mg'],
  [500, 'mg', '500mg'],
  ['2', null, '2'],
  ['30/500', 'mg', '30/500mg'],
  [null, 'mg', ''],
  [' ', 'mg', ''],
])('writes the dosage %j in %j as %j', (dosage, unit, text) => {
  expect(formatDosage(dosage, unit)).toBe(text)
})
