import { weightUnitsIds } from '@/accounts/user/units'
import { getWeightLabel, retypedWeight, stonesToLbs } from './conversion'

test.each([
  ['70', 'kilograms', ['70.0 kg', '154 lbs', '11st 0lbs']],
  [63.5, undefined, ['63.5 kg', '140 lbs', '10st 0lbs']],
  [153, 'pounds', ['69.4 kg', '153 lbs', '10st 13lbs']],
  [152.5, 'pounds', ['69.2 kg', '153 lbs', '10st 13lbs']],
  [stonesToLbs('10', '13.6'), 'stones', ['69.7 kg', '154 lbs', '11st 0lbs']],
])('%p logged in %s is shown in each unit', (value, unit, labels) => {
  expect(Object.values(weightUnitsIds).map((shown) => getWeightLabel(value, unit, shown))).toEqual(
    labels,
  )
})

const typed = (value: string, stones = '', stLbs = '') => ({ value, stones, stLbs })

test.each([
  ['kilograms', typed('70'), 'pounds', typed('154')],
  ['kilograms', typed('72.'), 'stones', typed('', '11', '5')],
  ['stones', typed('', '11'), 'kilograms', typed('69.9')],
  ['stones', typed(''), 'pounds', typed('')],
  ['pounds', typed('15o'), 'kilograms', typed('')],
] as const)('what was typed in %s, %j, stands in %s as %j', (from, before, to, after) => {
  expect(retypedWeight(before, from, to)).toEqual(after)
})
