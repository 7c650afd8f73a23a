import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { cardFrame } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'

type Props = PropsWithChildren<{
  /** Stands at the right, and tells what a press does. */
  sign?: ReactNode
  /** Without it the row is no button. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}>

/** A card in a list of medications, appointments or cycles. */
export function CareRow({ sign, onPress, style, children }: Props) {
  const content = (
    <>
      <View style={styles.lines}>{children}</View>
      {sign}
    </>
  )
  return onPress ? (
    <PressableCard onPress={onPress} style={[cardFrame.row, style]}>
      {content}
    </PressableCard>
  ) : (
    <View style={[cardFrame.card, cardFrame.row, style]}>{content}</View>
  )
}

const styles = StyleSheet.create({
  lines: { flex: 1, gap: 2 },
})
