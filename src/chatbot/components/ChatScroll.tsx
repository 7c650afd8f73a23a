import { useRef } from 'react'
import type { ComponentRef, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { device } from '@/platform/device'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { Sight } from '@/ui/scroll/Sight'
import { useBringIntoSight } from '@/ui/scroll/useBringIntoSight'
import { vrem } from '@/ui/theme/units'
import { chatSidePadding } from './sizes'

const END_SPACE = vrem(40)
const ROOM_ABOVE_KEYBOARD = device.os === 'ios' ? 200 : 0

const keepEarlierWords = () => ({ top: vrem(40), bottom: 0 })

/**
 * A conversation, which scrolls to the start of each new `ChatTurn`. A change of height alone moves
 * nothing: what unfolds, or is being typed, stays where the user is looking.
 */
export function ChatScroll({ children }: PropsWithChildren) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null)
  return (
    <Sight getCovered={keepEarlierWords} scroll={scroll}>
      <KeyboardAwareScrollView
        ref={scroll}
        bottomOffset={ROOM_ABOVE_KEYBOARD}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        testID="chatbotScrollview"
      >
        {children}
      </KeyboardAwareScrollView>
    </Sight>
  )
}

/** What the bot says at one time. It is brought into view once, when it joins the conversation. */
export function ChatTurn({ children }: PropsWithChildren) {
  const bringIntoSight = useBringIntoSight()
  const turn = useRef<View>(null)
  const isNew = useRef(true)

  const showOnce = () => {
    if (isNew.current) bringIntoSight(turn.current, 'start')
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
