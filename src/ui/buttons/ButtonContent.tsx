import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { rem } from '../theme/units'

export type TitleAccessories = {
  /** Stands beside the title, such as an arrow. */
  leftTitleAccessory?: ReactNode
  rightTitleAccessory?: ReactNode
}

type Props = PropsWithChildren<TitleAccessories & { style?: StyleProp<ViewStyle> }>

/** A button's title between its accessories, which keep their size beside a long title. */
export const ButtonContent = (props: Props) => (
  <View style={[styles.row, props.style]}>
    {props.leftTitleAccessory && <View>{props.leftTitleAccessory}</View>}
    {props.children}
    {props.rightTitleAccessory && <View>{props.rightTitleAccessory}</View>}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: rem(8) },
})
