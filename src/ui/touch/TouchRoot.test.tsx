import { Pressable } from 'react-native'

import { drawOnPhone, tap, tapField, told } from '@test/phoneRenderer'
import { shieldAnswer, shieldFinger, shieldScreen } from './lastPress'
import { TouchRoot } from './TouchRoot'

const { default: TextInput } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/TextInput',
)

beforeAll(() => jest.useFakeTimers())
// No test begins while the finger of the one before is still held off.
beforeEach(() => jest.advanceTimersByTime(60_000))

test('in a shielded place a phone presses nothing, but scrolls', () => {
  const press = jest.fn()
  drawOnPhone(
    <TouchRoot>
      <Pressable onPress={press} testID="list" />
      <TextInput testID="field" />
    </TouchRoot>,
  )
  tap('list', 150, 510)
  shieldFinger()

  tap('list', 150, 510)
  expect(press).toHaveBeenCalledTimes(1)
  expect(told.isTouchTaken).toBe(false)
  tapField('field', 150, 510)
  expect(told.commands).toEqual(['blur field'])

  tap('list', 150, 600)
  expect(press).toHaveBeenCalledTimes(2)
  expect(told.isTouchTaken).toBe(true)
  tapField('field', 150, 600)
  expect(told.commands).toEqual(['blur field', 'focus field'])
})

function drawButton() {
  const press = jest.fn()
  drawOnPhone(
    <TouchRoot>
      <Pressable onPress={press} testID="next" />
    </TouchRoot>,
  )
  return press
}

/** Presses each so many milliseconds, while each press that counts brings something new. */
function countPresses(pace: number, { line = 0, change = shieldFinger, presses = 9 }) {
  const press = drawButton()
  for (let count = 0; count < presses; count += 1) {
    const counted = press.mock.calls.length
    tap('next', 150, 510)
    jest.advanceTimersByTime(line)
    if (press.mock.calls.length > counted) change()
    jest.advanceTimersByTime(pace - line)
  }
  return press.mock.calls.length
}

test.each([
  ['a hurried finger takes one step', 1, 400, {}],
  ['a calm one takes each', 9, 500, {}],
  ['also where a line of 0.3 seconds brings it', 9, 700, { line: 300 }],
  ['but none that came as it pressed', 5, 700, { line: 600 }],
  ['whoever goes on pressing gives one answer', 1, 850, { change: shieldAnswer }],
  ['nor answers the box that the first press has opened', 1, 850, { change: () => shieldScreen() }],
  ['and one a second is never lost', 9, 1000, { line: 50, change: shieldAnswer }],
])('%s', (_, counted, pace, change) => {
  expect(countPresses(pace, change)).toBe(counted)
})

test.each([
  ['a box', {}, 500],
  ['a warning', { isWarning: true }, 2000],
])('%s takes no press anywhere until it can have been seen', (_, box, time) => {
  const press = drawButton()
  shieldScreen(box)
  jest.setSystemTime(Date.now() - 3_600_000)
  tap('next', 20, 20)
  jest.advanceTimersByTime(time - 1)
  tap('next', 300, 700)
  expect(press).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(1)
})
