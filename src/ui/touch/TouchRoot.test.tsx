import { Pressable } from 'react-native'

import { drawOnPhone, tap, tapField, told } from '@test/phoneRenderer'
import { shieldAnswer, shieldFinger } from './lastPress'
import { shieldFromPresses } from './shieldedPlaces'
import { TouchRoot } from './TouchRoot'

const { default: TextInput } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/TextInput',
)

const button = { left: 100, top: 500, width: 200, height: 44 }

beforeEach(() => jest.useFakeTimers())

test('in a shielded place a phone presses nothing, but scrolls', () => {
  const press = jest.fn()
  drawOnPhone(
    <TouchRoot>
      <Pressable onPress={press} testID="list" />
      <TextInput testID="field" />
    </TouchRoot>,
  )
  shieldFromPresses([button], 1000)

  tap('list', 150, 510)
  expect(press).not.toHaveBeenCalled()
  expect(told.isTouchTaken).toBe(false)
  tapField('field', 150, 510)
  expect(told.commands).toEqual(['blur field'])

  tap('list', 150, 550)
  expect(press).toHaveBeenCalledTimes(1)
  expect(told.isTouchTaken).toBe(true)
  tapField('field', 150, 550)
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

test('what comes to lie under the finger takes no press, until a second or a press beside it is over', () => {
  const press = drawButton()
  tap('next', 150, 510)
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(2)

  shieldFinger()
  tap('next', 150, 510)
  tap('next', 160, 500)
  expect(press).toHaveBeenCalledTimes(2)
  tap('next', 290, 540)
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(4)

  shieldFinger()
  jest.advanceTimersByTime(1000)
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(5)
})

test('where a modal was answered, the whole place of the button takes no press for a second', () => {
  const press = drawButton()
  tap('next', 150, 510)
  shieldAnswer()
  tap('next', 290, 540)
  expect(press).toHaveBeenCalledTimes(1)
  tap('next', 150, 550)
  tap('next', 290, 540)
  expect(press).toHaveBeenCalledTimes(2)

  jest.advanceTimersByTime(1000)
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(3)
})

test('where a modal was answered, whoever goes on pressing is let through after two seconds', () => {
  const press = drawButton()
  tap('next', 150, 510)
  shieldAnswer()
  for (const pause of [700, 700, 500]) {
    jest.advanceTimersByTime(pause)
    tap('next', 150, 510)
  }
  expect(press).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(100)
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(2)
})

test('a change that comes long after the press shields nothing', () => {
  const press = drawButton()
  tap('next', 150, 510)
  shieldFinger()
  jest.advanceTimersByTime(1000)
  shieldFinger()
  tap('next', 150, 510)
  expect(press).toHaveBeenCalledTimes(2)
})
