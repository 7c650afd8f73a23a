import type { PropsWithChildren, Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { Spacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'

export const pagePadding: ViewStyle = {
  paddingTop: vrem(33),
  paddingBottom: Spacing.l,
  paddingHorizontal: Spacing.xl,
}

type Props = PropsWithChildren<{ ref?: Ref<ScrollView>; style?: StyleProp<ViewStyle> }>

/** A step fills its screen or modal, and scrolls with its buttons when it is higher. */
export const StepPage = ({ style, ...props }: Props) => (
  <ScrollView {...props} contentContainerStyle={[styles.page, style]} />
)

const styles = StyleSheet.create({ page: { flexGrow: 1, ...pagePadding } })
