import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'

import { useMeasuredHeight } from '../hooks/useMeasuredHeight'
import { PageButton } from './PageButton'

type Props = PropsWithChildren<{
  customStylesContainer?: StyleProp<ViewStyle>
  scrollTestID?: string
  customStylesContent?: StyleProp<ViewStyle>
}>

/** A scroll view with buttons that page it, for content on which a drag does something else. */
export function ScrollControls({
  customStylesContainer,
  customStylesContent,
  scrollTestID = 'scrollControlView',
  children,
}: Props) {
  const scrollView = useAnimatedRef<Animated.ScrollView>()
  const [visibleHeight, measureVisible] = useMeasuredHeight()
  const [contentHeight, measureContent] = useMeasuredHeight()
  const offset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y))
  const largestOffset = Math.round(contentHeight - visibleHeight)
  const canScroll = visibleHeight > 0 && largestOffset > 0

  const turnPages = (pages: number) => {
    const y = Math.min(Math.max(offset.get() + pages * visibleHeight, 0), largestOffset)
    scrollView.current?.scrollTo({ y, animated: true })
  }
  const scrolled = { offset, largestOffset }

  return (
    <View
      onLayout={measureVisible}
      style={[styles.fill, customStylesContainer]}
      testID="ScrollControl"
    >
      <Animated.ScrollView
        ref={scrollView}
        contentContainerStyle={styles.grow}
        onScroll={onScroll}
        scrollEnabled={canScroll}
        scrollEventThrottle={1}
        testID={scrollTestID}
      >
        <View onLayout={measureContent} style={[styles.grow, customStylesContent]}>
          {children}
        </View>
      </Animated.ScrollView>
      {canScroll && <PageButton {...scrolled} way="up" onPress={() => turnPages(-1)} />}
      {canScroll && <PageButton {...scrolled} way="down" onPress={() => turnPages(1)} />}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } })
