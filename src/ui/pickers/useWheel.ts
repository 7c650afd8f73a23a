import type { RefObject } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import type { GestureType } from 'react-native-gesture-handler'
import { useAnimatedReaction, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { tick } from '../../platform/haptics'
import { useThrottle } from '../buttons/useThrottle'
import {
  HEADER_AND_FOOTER_PADDING,
  ITEM_HEIGHT,
  heldOffset,
  landingRow,
  nearestRow,
} from './wheelGeometry'

type Wheel = {
  rows: number
  startRow: number
  onArrive: (row: number) => void
  /** The wheel's drag, for which a sheet's own has to wait. */
  dragRef: RefObject<GestureType | undefined>
}

const TICK_WINDOW = 100
/** A finger that rested for so long before it let go does not throw the wheel. */
const STILL_TIME = 60

function rollTo(row: number, velocity = 0) {
  'worklet'
  const toRest = { duration: 450, dampingRatio: 1, overshootClamping: true, velocity }
  return withSpring(row * ITEM_HEIGHT, toRest)
}

/**
 * Moves a wheel under a finger. A row is reported as soon as it is certain that the wheel goes
 * there, not once it has: a sheet closed at once keeps the right choice, and no row that only
 * passes by is ever reported.
 */
export function useWheel({ rows, startRow, onArrive, dragRef }: Wheel) {
  const scrollY = useSharedValue(startRow * ITEM_HEIGHT)
  const grabbedAt = useSharedValue(0)
  const lastMoveTime = useSharedValue(0)
  const tickSometimes = useThrottle(tick, TICK_WINDOW)

  const drag = Gesture.Pan()
    .withRef(dragRef)
    .onStart(({ translationY }) => {
      grabbedAt.set(scrollY.get() + translationY)
    })
    .onUpdate(({ translationY }) => {
      scrollY.set(heldOffset(grabbedAt.get() - translationY, rows))
      lastMoveTime.set(Date.now())
    })
    .onEnd(({ velocityY }) => {
      const isThrown = Date.now() - lastMoveTime.get() < STILL_TIME
      const speed = isThrown ? -velocityY : 0
      const row = landingRow(scrollY.get(), speed, rows)
      scrollY.set(rollTo(row, speed))
      scheduleOnRN(onArrive, row)
    })
  const tap = Gesture.Tap().onEnd(({ y }) => {
    const row = Math.floor((scrollY.get() + y - HEADER_AND_FOOTER_PADDING) / ITEM_HEIGHT)
    if (row < 0 || row >= rows) return
    scrollY.set(rollTo(row))
    scheduleOnRN(onArrive, row)
  })

  useAnimatedReaction(
    () => nearestRow(scrollY.value, rows),
    (row, former) => {
      if (former !== null && row !== former) scheduleOnRN(tickSometimes)
    },
  )

  const moveTo = (row: number) => {
    const reached = Math.min(Math.max(row, 0), rows - 1)
    scrollY.set(rollTo(reached))
    onArrive(reached)
  }
  return { scrollY, gesture: Gesture.Exclusive(drag, tap), moveTo }
}
