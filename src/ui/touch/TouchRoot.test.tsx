import { Pressable } from 'react-native'

import { drawOnPhone, tap, tapField, told } from '@test/phoneRenderer'
import { shieldAnswer, shieldFinger } from './lastPress'
import { shieldPlace } from './shieldedPlaces'
import { TouchRoot } from './TouchRoot'

const { default: TextInput } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/TextInput',
)

const button = { left: 100, top: 500, width: 200, height: 44 }

// No test begins while the finger of the one before is still held off.
let now = Date.now()
beforeEach(() => jest.useFakeTimers({ now: (now += 60_000) }))

test('in a shielded place a phone presses nothing, but scrolls', () => {
  const press = jest.fn()
  drawOnPhone(
    <TouchRoot>
      <Pressable onPress={press} testID="list" />
      <TextInput testID="field" />
    </TouchRoot>,
  )
  shieldPlace(button, 1000)

  tap('list', 150, 510)
  expect(press).not.toHaveBeenCalled()
  expect(told.isTouchTaken).toBe(false)
  tapField('field', 150, 510)
  expect(told.commands).toEqual(['blur field'])

  tap('list', 150, 600)
  expect(press).toHaveBeenCalledTimes(1)
  expect(told.isTouchTaken).toBe(true)
  tapField('field', 150, 600)
  expect(told.commands).toEqual(['blur field', 'focus field'])

  jest.advanceTimersByTime(1000)
  tap('list', 150, 510)
  expect(press).toHaveBeenCalledTimes(2)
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

const pressAgainAfter = (...pauses: number[]) =>
  pauses.forEach((pause) => {
    jest.advanceTimersByTime(pause)
    tap('next', 150, 510)
  })

test('what comes to lie under the finger takes no press until an impatient finger has rested', () => {
  const press = drawButton()
  pressAgainAfter(0, 100)
  expect(press).toHaveBeenCalledTimes(2)

  shieldFinger()
  pressAgainAfter(300, 400, 400, 400, 400, 400)
  expect(press).toHaveBeenCalledTimes(2)
  pressAgainAfter(500)
  expect(press).toHaveBeenCalledTimes(3)
})

test('a calm finger is let through at each press, unless nobody has seen yet what it would press', () => {
  const press = drawButton()
  for (const changeAfter of [50, 450]) {
    pressAgainAfter(1000)
    jest.advanceTimersByTime(changeAfter)
    shieldAnswer()
    pressAgainAfter(1000 - changeAfter)
  }
  expect(press).toHaveBeenCalledTimes(4)

  jest.advanceTimersByTime(900)
  shieldAnswer()
  pressAgainAfter(100)
  expect(press).toHaveBeenCalledTimes(4)
})

test('where a modal was answered, a hurried finger that strays over the button meets nothing', () => {
  const press = drawButton()
  tap('next', 150, 510)
  shieldAnswer()
  tap('next', 290, 540)
  expect(press).toHaveBeenCalledTimes(1)
  tap('next', 150, 590)
  tap('next', 290, 540)
  expect(press).toHaveBeenCalledTimes(2)
})
