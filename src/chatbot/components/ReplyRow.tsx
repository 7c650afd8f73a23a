import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { rem } from '@/ui/theme/units'

/** Buttons on the user's side of the conversation. */
export const ReplyRow = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>{children}</View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: rem(10),
    marginVertical: rem(5),
  },
})
