import type { PropsWithChildren } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

type Props = PropsWithChildren<{
  label: string
  isActive: boolean
  onPress: () => void
  testID?: string
}>

export const letteringOf = (isActive: boolean) => (isActive ? 'primary_white' : 'primary_purple')

/** A small pill that is on or off, with room around it for a finger. */
export const Chip = ({ label, isActive, onPress, testID, children }: Props) => (
  <TouchableOpacity
    aria-checked={isActive}
    aria-label={label}
    onPress={onPress}
    accessibilityRole="checkbox"
    style={styles.touchArea}
    testID={testID}
  >
    <View style={[styles.pill, isActive && styles.active]}>{children}</View>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  touchArea: { justifyContent: 'center', minHeight: 44, paddingHorizontal: rem(5) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rem(30),
    paddingHorizontal: rem(12),
    borderWidth: rem(2),
    borderRadius: rem(15),
    borderColor: appColors.primary_purple,
    backgroundColor: appColors.background_white,
  },
  active: { backgroundColor: appColors.primary_purple },
})
