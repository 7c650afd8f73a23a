import { useEffect, useEffectEvent, useRef } from 'react'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import type { GestureType } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { valueInWords } from '@/platform/adjustable'
import { LinearGradient } from '@/platform/gradient'
import { shownText } from '../text/keyOrText'
import { appColors } from '../theme/colors'
import { bottomGradientColors, topGradientColors } from '../theme/gradientColors'
import { Spacing } from '../theme/spacing'
import type { Identity, PickerOption } from './options'
import { PickerWheelItem } from './PickerWheelItem'
import { useWheel } from './useWheel'
import {
  HEADER_AND_FOOTER_PADDING,
  ITEM_HEIGHT,
  PICKER_HEIGHT,
  PICKER_VERTICAL_PADDING,
} from './wheelGeometry'

/** An option of a wheel is known by its id alone. */
export type WheelOption = PickerOption & { id: Identity }

export type PickerWheelProps = {
  data: readonly WheelOption[]
  selectedItemId?: Identity | null
  /** Called with each row that the wheel is brought to, and never with one that only passes by. */
  onSelectItem: (identity: Identity) => void
  accessibilityLabel?: string
  dragRef: RefObject<GestureType | undefined>
  testID?: string
}

const actions = [{ name: 'increment' }, { name: 'decrement' }]

/** A wheel of rows whose middle one is chosen. Without a choice it chooses its first row. */
export function PickerWheel(props: PickerWheelProps) {
  const { data, selectedItemId, onSelectItem, accessibilityLabel, dragRef, testID } = props
  const chosenRow = Math.max(
    data.findIndex(({ id }) => id === selectedItemId),
    0,
  )
  const { scrollY, drag, tap, turnBy } = useWheel({
    dragRef,
    onArrive: (row) => onSelectItem(data[row].id),
    rows: data.length,
    startRow: chosenRow,
  })
  const rolled = useAnimatedStyle(() => ({ transform: [{ translateY: -scrollY.value }] }))

  const chooseFirst = useEffectEvent(() => {
    if (selectedItemId === undefined || selectedItemId === null || selectedItemId === '')
      onSelectItem(data[0].id)
  })
  useEffect(() => chooseFirst(), [])

  const turned = useRef(0)
  const keys: Record<string, number> = {
    ArrowUp: -1,
    ArrowDown: 1,
    Home: -data.length,
    End: data.length,
  }
  const inBrowser = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (!(event.key in keys)) return
      event.preventDefault()
      turnBy(keys[event.key])
    },
    onWheel: ({ deltaY }: { deltaY: number }) => {
      turned.current += deltaY
      const rows = Math.trunc(turned.current / ITEM_HEIGHT)
      turned.current -= rows * ITEM_HEIGHT
      if (rows) turnBy(rows)
    },
  }

  return (
    <GestureDetector gesture={drag}>
      <View
        accessibilityActions={actions}
        accessible
        aria-label={accessibilityLabel}
        onAccessibilityAction={({ nativeEvent }) =>
          turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        role="slider"
        style={styles.window}
        tabIndex={0}
        testID={testID && `${testID}List`}
        {...valueInWords(shownText(data[chosenRow].value), {
          value: chosenRow,
          min: 0,
          max: data.length - 1,
        })}
        {...inBrowser}
      >
        <View style={styles.middle} />
        <GestureDetector gesture={tap}>
          <Animated.View style={[styles.rows, rolled]}>
            {data.map((item, index) => (
              <PickerWheelItem
                key={item.id}
                index={index}
                item={item}
                scrollY={scrollY}
                testID={testID && `${testID}Item_${item.id}`}
              />
            ))}
          </Animated.View>
        </GestureDetector>
        <LinearGradient colors={topGradientColors} style={[styles.fade, styles.top]} />
        <LinearGradient colors={bottomGradientColors} style={[styles.fade, styles.bottom]} />
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  window: {
    height: PICKER_HEIGHT,
    marginVertical: PICKER_VERTICAL_PADDING,
    overflow: 'hidden',
  },
  middle: {
    position: 'absolute',
    top: HEADER_AND_FOOTER_PADDING,
    left: Spacing.screenX,
    right: Spacing.screenX,
    height: ITEM_HEIGHT,
    borderRadius: ITEM_HEIGHT / 2,
    backgroundColor: appColors.background_purple_3,
  },
  rows: { marginTop: HEADER_AND_FOOTER_PADDING },
  fade: { position: 'absolute', left: 0, right: 0, height: 80 / 3, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
})
