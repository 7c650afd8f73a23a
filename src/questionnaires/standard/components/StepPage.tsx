import type { PropsWithChildren, ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ViewStyle } from 'react-native'

import { Spacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'

const topPadding = vrem(33)

export const pagePadding: ViewStyle = {
  paddingTop: topPadding,
  paddingBottom: Spacing.l,
  paddingHorizontal: Spacing.xl,
}

type Props = PropsWithChildren<{
  /** The buttons, which stay in sight however long the page is. */
  footer: ReactNode
  /** The page and its button stand together in the middle. */
  isCentred?: boolean
  ref?: Ref<ScrollView>
}>

/** A step fills its screen or modal, and scrolls above its buttons when it is higher. */
export const StepPage = ({ footer, isCentred, children, ref }: Props) => (
  <View style={[styles.page, isCentred && styles.centred]}>
    <ScrollView
      ref={ref}
      contentContainerStyle={[styles.content, isCentred && styles.centredContent]}
      style={isCentred && styles.asHighAsContent}
    >
      {children}
    </ScrollView>
    <View style={styles.footer}>{footer}</View>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { justifyContent: 'center' },
  content: { flexGrow: 1, paddingTop: topPadding, paddingHorizontal: Spacing.xl },
  centredContent: { alignItems: 'center' },
  asHighAsContent: { flexGrow: 0 },
  footer: { paddingBottom: Spacing.l, paddingHorizontal: Spacing.xl },
})
