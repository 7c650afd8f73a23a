import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'

import { ChoiceArea } from './ChoiceArea'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

type Role = ComponentProps<typeof ChoiceArea>['role']

test.each<[Role, string[]]>([
  ['checkbox', ['Pain', 'Nausea']],
  ['switch', ['Pain', 'Nausea']],
  // Arrow keys lead back to one that was left a moment ago.
  ['radio', ['Pain', 'Pain', 'Nausea', 'Pain']],
])('of quick presses on one %s only the first counts, if others would undo it', (role, counted) => {
  const presses: string[] = []
  const choice = (name: string) => (
    <ChoiceArea isChosen={false} onPress={() => presses.push(name)} role={role} testID={name}>
      {null}
    </ChoiceArea>
  )
  render(
    <>
      {choice('Pain')}
      {choice('Nausea')}
    </>,
  )
  fireEvent.press(screen.getByTestId('Pain'))
  jest.advanceTimersByTime(150)
  fireEvent.press(screen.getByTestId('Pain'))
  fireEvent.press(screen.getByTestId('Nausea'))
  jest.advanceTimersByTime(450)
  fireEvent(screen.getByTestId('Pain'), 'keyDown', { key: ' ', preventDefault: jest.fn() })
  expect(presses).toEqual(counted)
})
