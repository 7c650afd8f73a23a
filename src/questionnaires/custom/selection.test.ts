import { readSelection, toggleSelection } from './selection'

const values = ['Yes', 'Yes always', 'Pain', 'Pain; at night', '']

test.each<[string | null, string, string | null]>([
  ['Yes always', 'Yes', 'Yes always;Yes'],
  ['Pain;Yes', 'Pain', 'Yes'],
  ['Yes', 'Yes', null],
  [null, 'Pain; at night', 'Pain; at night'],
  ['Yes;Pain; at night', 'Pain; at night', 'Yes'],
  ['Pain; at night', 'Pain', 'Pain; at night;Pain'],
  ['No longer offered;Yes', 'Yes', 'No longer offered'],
  [null, '', ''],
  ['', 'Pain', ';Pain'],
  ['Pain;', '', 'Pain'],
  ['', '', null],
])('with the answer %j, a press on %j gives %j', (answer, pressed, expected) => {
  expect(toggleSelection(readSelection(answer, values), pressed)).toBe(expected)
})
