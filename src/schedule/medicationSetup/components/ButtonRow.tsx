/*
 * Places an outlined and a filled button in one row of equal halves. Callers pass each button's
 * own props, which are spread last, so externalStyles from a caller replaces the shared style.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import type { PrimaryButtonProps } from '@/ui/buttons/PrimaryButton'
import { Spacing } from '@/ui/theme/spacing'

type Props = {
  back: ComponentProps<typeof OutlineButton>
  forward: PrimaryButtonProps
}

/** The way back and the way on, side by side. */
export const ButtonRow = ({ back, forward }: Props) => (
  <View style={styles.row}>
    <OutlineButton externalStyles={styles.button} {...back} />
    <PrimaryButton externalStyles={styles.button} {...forward} />
  </View>
)

/**
 * Equal flex with a minimum width of 0 lets a long title shrink instead of widening its half;
 * stretch evens out the heights.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.s },
  button: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
})
