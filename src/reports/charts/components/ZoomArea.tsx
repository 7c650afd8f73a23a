import { useEffect, useMemo, useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'

import { listenToWheelZoom } from '@/platform/wheelZoom'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import type { Range } from '../types'
import { panned, zoomed } from '../zoom'

type Props = {
  whole: Range
  /** Where the ends of the range shown stand in the area. */
  edges: Range
  children: (shown: Range) => ReactNode
}

const SLACK: [number, number] = [-10, 10]

/** Zooms by a pinch and pans by a drag, along the time axis only. */
export function ZoomArea({ whole, edges: [left, right], children }: Props) {
  const [shown, setShown] = useState(whole)
  const area = useRef<View>(null)

  const zoom = useLatestCallback((factor: number, x: number) =>
    setShown((range) => zoomed(whole, range, factor, (x - left) / (right - left))),
  )
  const pan = useLatestCallback((distance: number) =>
    setShown((range) => panned(whole, range, distance / (right - left))),
  )

  useEffect(() => (area.current ? listenToWheelZoom(area.current, zoom) : undefined), [zoom])

  // A drag that starts upwards or downwards is the page's, and so is any while all is in view.
  const isZoomedIn = shown[1] - shown[0] < whole[1] - whole[0]
  const gesture = useMemo(
    () =>
      Gesture.Simultaneous(
        Gesture.Pinch()
          .withTestId('chartPinch')
          .runOnJS(true)
          .onChange(({ scaleChange, focalX }) => zoom(scaleChange, focalX)),
        Gesture.Pan()
          .withTestId('chartPan')
          .runOnJS(true)
          .enabled(isZoomedIn)
          .averageTouches(true)
          .activeOffsetX(SLACK)
          .failOffsetY(SLACK)
          .onChange(({ changeX }) => pan(changeX)),
      ),
    [isZoomedIn, zoom, pan],
  )

  return (
    <View ref={area}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View collapsable={false}>{children(shown)}</View>
      </GestureDetector>
    </View>
  )
}
