import { HeaderShownContext } from '@react-navigation/elements'
import { render, screen } from '@testing-library/react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { ScreenContainer } from './ScreenContainer'

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
)

test.each([
  ['keeps clear of the status bar without a header', false, true],
  ['leaves the status bar to the header above it', true, false],
])('a screen %s', (_, isHeaderShown, hasTopInset) => {
  render(
    <HeaderShownContext value={isHeaderShown}>
      <ScreenContainer />
    </HeaderShownContext>,
  )
  const edges = screen.UNSAFE_getAllByType(SafeAreaView).flatMap(({ props }) => props.edges)
  expect(edges.includes('top')).toBe(hasTopInset)
})
