import { render, screen, waitFor } from '@testing-library/react-native'
import { View } from 'react-native'
import { GestureDetector, State } from 'react-native-gesture-handler'
import type { PanGesture } from 'react-native-gesture-handler'
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils'
import { useSharedValue } from 'react-native-reanimated'

import { addShield } from '../touch/shieldedPlaces'
import { useSliderGesture } from './useSliderGesture'

const choose = jest.fn()

function Line() {
  const offset = useSharedValue(0)
  const line = { offset, length: 200, cursorSize: 20, disabled: false }
  return (
    <GestureDetector gesture={useSliderGesture({ ...line, onTouch: choose, onMove: choose })}>
      <View />
    </GestureDetector>
  )
}

/** The line begins 400 points below the top of the screen. */
function touch(absoluteY: number) {
  const finger = { y: absoluteY - 400, absoluteX: 150, absoluteY }
  fireGestureHandler<PanGesture>(screen.UNSAFE_getByType(GestureDetector).props.gesture, [
    { ...finger, state: State.BEGAN },
    { ...finger, state: State.ACTIVE },
    { ...finger, state: State.END },
  ])
}

test('a touch where a modal was just answered chooses nothing', async () => {
  render(<Line />)
  const until = performance.now() + 60_000
  addShield({ x: 150, y: 510, reach: 44, until, rest: 900, end: until })
  touch(510)
  touch(555)
  await waitFor(() => expect(choose).toHaveBeenCalledWith(55))
  expect(choose).not.toHaveBeenCalledWith(100)
})
