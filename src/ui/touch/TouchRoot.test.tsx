import { Pressable } from 'react-native'

import { drawOnPhone, tap, tapField, told } from '@test/phoneRenderer'
import { allowRepetition, shieldFinger, shieldScreen, shieldStep } from './hastyPresses'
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

function drawButton(onPress?: () => void) {
  const press = jest.fn(onPress)
  drawOnPhone(
    <TouchRoot>
      <Pressable onPress={press} testID="next" />
    </TouchRoot>,
  )
  return press
}

type Change = {
  /** A press there is often repeated on purpose. */
  isRepeatable?: boolean
  /** How long the line takes to bring what is new. */
  line?: number
  come?: () => void
}

/** Which of ten presses in one place count, while each that does brings something new. */
function countedPresses(pace: number, { isRepeatable, line = 0, come = shieldStep }: Change) {
  const press = drawButton(isRepeatable ? allowRepetition : undefined)
  const counted = []
  for (let number = 1; number <= 10; number += 1) {
    const before = press.mock.calls.length
    tap('next', 150, 510)
    const counts = press.mock.calls.length > before
    jest.advanceTimersByTime(line)
    if (counts) {
      counted.push(number)
      come()
    }
    jest.advanceTimersByTime(pace - line)
  }
  return counted
}

const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
const openModal = () => shieldScreen()
const warn = () => shieldScreen({ isWarning: true })

test.each<[string, number, Change, number[]]>([
  [
    'a double press takes one step, and whoever goes on is held off for two seconds',
    300,
    {},
    [1, 8],
  ],
  ['so does a slower one', 800, {}, [1, 4, 7, 10]],
  ['a calm finger takes each', 900, {}, ALL],
  ['also where a line brings it late', 950, { line: 650 }, ALL],
  ['but none that came as it pressed', 950, { line: 800 }, [1, 3, 5, 7, 9]],
  ['Back and the days of a strip take more', 500, { isRepeatable: true }, ALL],
  ['but no double press', 400, { isRepeatable: true }, [1, 6]],
  ['whoever goes on pressing saves no new form', 850, { come: shieldFinger }, [1]],
  ['nor in a modal', 550, { come: openModal }, [1]],
  ['nor in a warning', 700, { come: warn }, [1]],
  ['and calmly, each', 900, { come: shieldFinger }, ALL],
])('%s', (_, pace, change, counted) => {
  expect(countedPresses(pace, change)).toEqual(counted)
})

test('a double press that began beside what came unasked answers nothing there', () => {
  const press = drawButton()
  shieldScreen()
  jest.advanceTimersByTime(400)
  tap('next', 300, 700)
  jest.advanceTimersByTime(300)
  tap('next', 300, 700)
  expect(press).not.toHaveBeenCalled()
  jest.advanceTimersByTime(900)
  tap('next', 300, 700)
  expect(press).toHaveBeenCalledTimes(1)
})

test.each([
  ['a modal', {}, 500],
  ['a warning', { isWarning: true }, 2000],
])('%s takes no press anywhere until it can have been seen', (_, kind, time) => {
  const press = drawButton()
  shieldScreen(kind)
  jest.setSystemTime(Date.now() - 3_600_000)
  tap('next', 20, 20)
  jest.advanceTimersByTime(time - 1)
  tap('next', 300, 700)
  expect(press).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(1)
})
