import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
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
  <ChoiceArea
    isChosen={isActive}
    accessibilityLabel={label}
    onPress={onPress}
    role="checkbox"
    style={styles.touchArea}
    testID={testID}
  >
    <View style={[styles.pill, isActive && styles.active]}>{children}</View>
  </ChoiceArea>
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
