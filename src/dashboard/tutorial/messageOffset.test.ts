import { entireScreenWidth as width } from '@/ui/theme/units'
import {
  getTutorialMessageOffset,
  tutorialMessageMargin as margin,
  tutorialMessageWidth,
} from './messageOffset'

const centred = (width - tutorialMessageWidth) / 2

test.each([
  ['the first tab', width * 0.1, margin],
  ['the last tab', width * 0.9, width - margin - tutorialMessageWidth],
  ['the middle tab', width / 2, centred],
  ['the middle tab, measured a little off', width / 2 + 0.3, centred + 0.3],
])('the message of %s stays inside the window', (_, center, leftEdge) => {
  const shifted = center + getTutorialMessageOffset(center, width)
  expect(shifted - tutorialMessageWidth / 2).toBeCloseTo(leftEdge)
})
