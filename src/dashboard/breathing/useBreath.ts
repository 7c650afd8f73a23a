import { useEffect, useState } from 'react'
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated'

import { SECOND } from '@/core/time/durations'
import { breathAt } from './rhythms'
import type { Phase } from './rhythms'

// The motion is the exercise, so it stays when the phone is told to reduce motion.
const breathing = { easing: Easing.inOut(Easing.sin), reduceMotion: ReduceMotion.Never }

/** Breathes in a rhythm: what to do, for how long yet, and how full the lungs are, from 0 to 1. */
export function useBreath(rhythm: Phase[]) {
  const [start] = useState(Date.now)
  const [elapsed, setElapsed] = useState(0)
  const { phase, left } = breathAt(rhythm, elapsed)
  const fullness = useSharedValue(0)

  useEffect(() => {
    const timer = setTimeout(() => setElapsed(Date.now() - start), left % SECOND || SECOND)
    return () => clearTimeout(timer)
  }, [elapsed, left, start])

  useEffect(() => {
    const { cue, duration } = phase
    fullness.set(withTiming(cue === 'breatheOut' ? 0 : 1, { ...breathing, duration }))
  }, [fullness, phase])

  return { cue: phase.cue, secondsLeft: Math.ceil(left / SECOND), fullness }
}
