import type { RefObject } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import type { GestureType } from 'react-native-gesture-handler'
import { useAnimatedReaction, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { tick } from '@/platform/haptics'
import { useThrottle } from '../buttons/useThrottle'
import { isGestureShielded } from '../touch/shieldedPlaces'
import { heldOffset, ITEM_HEIGHT, landingRow, nearestRow, touchedRow } from './wheelGeometry'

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
/** A slow finger chooses a row as well as a quick one. */
const LONGEST_TAP = 10_000

function now() {
  'worklet'
  return Date.now()
}

/**
 * Moves a wheel under a finger. A row is reported as soon as it is certain that the wheel goes
 * there, not once it has: a sheet closed at once keeps the right choice, and no row that only
 * passes by is ever reported.
 */
export function useWheel({ rows, startRow, onArrive, dragRef }: Wheel) {
  const scrollY = useSharedValue(startRow * ITEM_HEIGHT)
  const target = useSharedValue(startRow)
  const grabbedAt = useSharedValue(0)
  const lastMoveTime = useSharedValue(0)
  const tapped = useSharedValue(startRow)
  const tickSometimes = useThrottle(tick, TICK_WINDOW)

  const rollTo = (row: number, velocity = 0) => {
    'worklet'
    const toRest = { duration: 450, dampingRatio: 1, overshootClamping: true, velocity }
    target.set(row)
    scrollY.set(withSpring(row * ITEM_HEIGHT, toRest))
  }

  const drag = Gesture.Pan()
    .withRef(dragRef)
    .onStart(({ translationY }) => {
      grabbedAt.set(scrollY.get() + translationY)
    })
    .onUpdate(({ translationY }) => {
      scrollY.set(heldOffset(grabbedAt.get() - translationY, rows))
      lastMoveTime.set(now())
    })
    .onEnd(({ velocityY }) => {
      const isThrown = now() - lastMoveTime.get() < STILL_TIME
      const speed = isThrown ? -velocityY : 0
      const row = landingRow(scrollY.get(), speed, rows)
      rollTo(row, speed)
      scheduleOnRN(onArrive, row)
    })
  // A wheel that still rolls has moved on by the time the finger lifts.
  const tap = Gesture.Tap()
    .maxDuration(LONGEST_TAP)
    .requireExternalGestureToFail(drag)
    .onBegin((finger) => {
      const isIgnored = isGestureShielded(finger)
      tapped.set(isIgnored ? target.get() : touchedRow(finger.y, scrollY.get(), rows))
    })
    .onEnd(() => {
      const row = tapped.get()
      rollTo(row)
      scheduleOnRN(onArrive, row)
    })

  useAnimatedReaction(
    () => nearestRow(scrollY.value, rows),
    (row, former) => {
      if (former !== null && row !== former) scheduleOnRN(tickSometimes)
    },
  )

  /** Turns the wheel by some rows, down to its end at most. */
  const turnBy = (steps: number) => {
    const row = Math.min(Math.max(target.get() + steps, 0), rows - 1)
    rollTo(row)
    onArrive(row)
  }
  return {
    scrollY,
    /** Belongs to the window, which stays. */
    drag,
    /** Belongs to the rows, which roll: it knows them by where they are drawn. */
    tap,
    turnBy,
  }
}
