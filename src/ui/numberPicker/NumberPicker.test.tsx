import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { useState } from 'react'

import { NumberPicker } from './NumberPicker'
import { useHoldToRepeat } from './useHoldToRepeat'

jest.mock('@/i18n/useLocale')

function Minutes({ onStep }: { onStep?: () => void }) {
  const [minutes, setMinutes] = useState(20)
  const stepBy = (step: number) => () => {
    setMinutes(minutes + step)
    onStep?.()
  }
  return (
    <NumberPicker
      {...useHoldToRepeat({ increment: stepBy(1), decrement: stepBy(-1) })}
      accessibilityLabel="Minutes"
      number={minutes}
      onBlur={jest.fn()}
      onChange={jest.fn()}
      units="Mins"
    />
  )
}

const button = (name: string) => screen.getByRole('button', { name })
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => jest.useFakeTimers())

test('a tap is one step, by finger as by screen reader', async () => {
  render(<Minutes />)
  await userEvent.press(button('Decrease'))
  pass(1000)
  expect(screen.getByLabelText('Minutes')).toHaveDisplayValue('19')
  fireEvent.press(button('Decrease'))
  pass(1000)
  expect(screen.getByLabelText('Minutes')).toHaveDisplayValue('18')
})

test('a held button steps until it is let go', () => {
  render(<Minutes />)
  fireEvent(button('Increase'), 'pressIn')
  for (let beat = 0; beat < 5; beat++) pass(200)
  fireEvent(button('Increase'), 'pressOut')
  pass(1000)
  expect(screen.getByLabelText('Minutes')).toHaveDisplayValue('26')
})

test('a button that is held when its form closes steps no more', () => {
  const onStep = jest.fn()
  render(<Minutes onStep={onStep} />)
  fireEvent(button('Increase'), 'pressIn')
  screen.unmount()
  pass(1000)
  expect(onStep).toHaveBeenCalledTimes(1)
})
