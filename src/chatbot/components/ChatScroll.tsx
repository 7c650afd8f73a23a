import { useRef } from 'react'
import type { ComponentRef, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LayoutChangeEvent } from 'react-native'

import { device } from '@/platform/device'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { vrem } from '@/ui/theme/units'
import { chatSidePadding } from './sizes'

const END_SPACE = vrem(40)
const ROOM_ABOVE_KEYBOARD = device.os === 'ios' ? 200 : 0

/** `tolerance` is the largest change of height that leaves the conversation where it is. */
type Props = PropsWithChildren<{ tolerance?: number }>

/** A conversation, which scrolls to where it ended before: to the start of what is new. */
export function ChatScroll({ tolerance = 0, children }: Props) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null)
  const lastHeight = useRef(0)

  // The content is measured on its own, since the room made for the keyboard is nothing new to read.
  const follow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const isHidden = layout.height === 0
    if (isHidden) return
    if (Math.abs(layout.height - lastHeight.current) > tolerance) {
      scroll.current?.scrollTo({ y: Math.max(0, lastHeight.current - END_SPACE) })
    }
    lastHeight.current = layout.height
  }

  return (
    <KeyboardAwareScrollView
      ref={scroll}
      bottomOffset={ROOM_ABOVE_KEYBOARD}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      testID="chatbotScrollview"
    >
      <View onLayout={follow} style={styles.content}>
        {children}
      </View>
    </KeyboardAwareScrollView>
  )
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { paddingHorizontal: chatSidePadding, paddingBottom: END_SPACE },
})
