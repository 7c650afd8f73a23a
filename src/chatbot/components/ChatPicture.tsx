import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'

import { rem, vrem } from '@/ui/theme/units'

/** A drawing, 240 wide, that fills the width of its bubble and is cut to its frame. */
export const ChatPicture = ({ height = 140, children }: PropsWithChildren<{ height?: number }>) => (
  <View style={[styles.frame, { height: vrem(height) }]}>
    <Svg
      aria-hidden
      height="100%"
      preserveAspectRatio="xMidYMid slice"
      viewBox={`0 0 240 ${height}`}
      width="100%"
    >
      {children}
    </Svg>
  </View>
)

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: rem(20) },
})
