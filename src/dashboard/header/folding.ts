import { Extrapolation, interpolate } from 'react-native-reanimated'

import { sideDashboardPadding as PADDING } from '@/ui/theme/spacing'
import { HEADER_IMAGE_HEIGHT as HEIGHT } from './sizes'

const PULLED_DOWN = -100
const GAP_BELOW_BAR = 10

function fadingUntil(end: number, y: number) {
  'worklet'
  return interpolate(y, [0, end], [1, 0], Extrapolation.CLAMP)
}

/** The frame ends where the list begins: it moves up with it, and grows when it is pulled down. */
export function frameAt(y: number) {
  'worklet'
  const pull = Math.max(0, -y)
  return {
    opacity: fadingUntil(HEIGHT, y),
    transform: [{ translateY: pull > 0 ? pull / 2 : -y }, { scale: 1 + pull / HEIGHT }],
  }
}

/** The picture stays centred in what is left of its frame. */
export function pictureAt(y: number) {
  'worklet'
  return { transform: [{ translateY: Math.max(0, y) / 2 }] }
}

/** The greeting has gone before it would reach the bar. */
export function greetingAt(y: number, barHeight: number, isTablet: boolean) {
  'worklet'
  const between = (values: number[]) =>
    interpolate(y, [PULLED_DOWN, 0, HEIGHT], values, Extrapolation.CLAMP)
  const scale = between([1.1, 1, isTablet ? 1 : 0.8])
  const translateX = scale * between([PADDING / 4, 0, isTablet ? 0 : -PADDING])
  return {
    opacity: fadingUntil(HEIGHT - barHeight - GAP_BELOW_BAR, y),
    transform: [{ translateY: -y }, { translateX }, { scale }],
  }
}
