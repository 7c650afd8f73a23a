import type { PropsWithChildren, ReactNode, RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScrollView } from 'react-native'

import { ScrollControls } from '@/ui/scroll/ScrollControls'
import { ScrollWithHint } from '@/ui/scroll/ScrollWithHint'
import { Spacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'

type Props = PropsWithChildren<{
  /** The buttons, which stay in sight however long the page is. */
  footer: ReactNode
  /** The page and its button stand together in the middle. */
  isCentred?: boolean
  /** A drag moves a slider on the page, so the page is scrolled by buttons. */
  isDragged?: boolean
  ref?: RefObject<ScrollView | null>
}>

/** A step fills its screen or modal, and scrolls above its buttons when it is higher. */
export const StepPage = ({ footer, isCentred, isDragged, children, ref }: Props) => (
  <View style={[styles.page, isCentred && styles.centred]}>
    {isDragged ? (
      <ScrollControls customStylesContent={styles.content}>{children}</ScrollControls>
    ) : (
      <View style={isCentred ? styles.asHighAsContent : styles.page}>
        <ScrollWithHint
          ref={ref}
          contentContainerStyle={[styles.content, isCentred && styles.centredContent]}
        >
          {children}
        </ScrollWithHint>
      </View>
    )}
    <View style={styles.footer}>{footer}</View>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { justifyContent: 'center' },
  content: { flexGrow: 1, paddingTop: vrem(33), paddingHorizontal: Spacing.xl },
  centredContent: { alignItems: 'center' },
  asHighAsContent: { flexShrink: 1 },
  footer: { paddingBottom: Spacing.l, paddingHorizontal: Spacing.xl },
})
