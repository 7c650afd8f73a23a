import { createContext, use, useCallback, useRef } from 'react'
import type { ComponentRef, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { device } from '@/platform/device'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { vrem } from '@/ui/theme/units'
import { chatSidePadding } from './sizes'

const END_SPACE = vrem(40)
const KEPT_IN_SIGHT = vrem(40)
const ROOM_ABOVE_KEYBOARD = device.os === 'ios' ? 200 : 0

const ScrollToTurn = createContext<((turn: View) => void) | null>(null)

/**
 * A conversation, which scrolls to the start of each new `ChatTurn`. A change of height alone moves
 * nothing: what unfolds, or is being typed, stays where the user is looking.
 */
export function ChatScroll({ children }: PropsWithChildren) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null)
  const content = useRef<View>(null)

  const scrollToTurn = useCallback((turn: View) => {
    if (!content.current) return
    turn.measureLayout(content.current, (_left, top) =>
      scroll.current?.scrollTo({ y: Math.max(0, top - KEPT_IN_SIGHT) }),
    )
  }, [])

  return (
    <KeyboardAwareScrollView
      ref={scroll}
      bottomOffset={ROOM_ABOVE_KEYBOARD}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      testID="chatbotScrollview"
    >
      <View ref={content} collapsable={false} style={styles.content}>
        <ScrollToTurn value={scrollToTurn}>{children}</ScrollToTurn>
      </View>
    </KeyboardAwareScrollView>
  )
}

/** What the bot says at one time. It is brought into view once, when it joins the conversation. */
export function ChatTurn({ children }: PropsWithChildren) {
  const scrollToTurn = use(ScrollToTurn)
  const turn = useRef<View>(null)
  const isNew = useRef(true)

  const showOnce = () => {
    if (isNew.current && turn.current) scrollToTurn?.(turn.current)
    isNew.current = false
  }

  return (
    <View ref={turn} onLayout={showOnce}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { paddingHorizontal: chatSidePadding, paddingBottom: END_SPACE },
})
