import type { PropsWithChildren } from 'react'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { useMeasuredHeight } from '../hooks/useMeasuredHeight'
import { PageButton } from './PageButton'

/** With less below its edge, the half-seen button at the end says enough. */
const WORTH_A_HINT = 40

/** A modal's long body, with a button that leads to its end and fades as the end comes near. */
export function ScrollWithHint({ children }: PropsWithChildren) {
  const scrollView = useRef<Animated.ScrollView>(null)
  const [visibleHeight, measureVisible] = useMeasuredHeight()
  const [contentHeight, setContentHeight] = useState(0)
  const offset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y))
  const largestOffset = contentHeight - visibleHeight

  return (
    <View style={styles.frame}>
      <Animated.ScrollView
        ref={scrollView}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        onLayout={measureVisible}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.body}
      >
        {children}
      </Animated.ScrollView>
      {visibleHeight > 0 && largestOffset > WORTH_A_HINT && (
        <PageButton
          way="down"
          color="primary_purple"
          largestOffset={largestOffset}
          offset={offset}
          onPress={() => scrollView.current?.scrollToEnd()}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  // Browsers put the focus here when the modal opens, and would frame the whole text.
  body: { outlineStyle: 'solid', outlineWidth: 0 },
})
