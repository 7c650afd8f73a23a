import { Pressable } from 'react-native'

import { drawOnPhone, tap, tapField, told } from '@test/phoneRenderer'
import { shieldFromPresses } from './shieldedPlaces'
import { TouchRoot } from './TouchRoot'

const { default: TextInput } = jest.requireActual(
  'react-native/Libraries/Components/TextInput/TextInput',
)
const answered = { left: 100, top: 500, width: 200, height: 44 }

test('where a modal was answered, a phone presses nothing, but scrolls', () => {
  jest.useFakeTimers()
  const press = jest.fn()
  drawOnPhone(
    <TouchRoot>
      <Pressable onPress={press} testID="list" />
      <TextInput testID="field" />
    </TouchRoot>,
  )
  shieldFromPresses([answered], 1000)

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
