import { StyleSheet, TouchableOpacity } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { BlockTitle } from '@/ui/text/BlockTitle'
import { appColors } from '@/ui/theme/colors'

type Props = { label: TranslationKey; counts: Record<string, number>; onPress: () => void }

/** The title of a block that tells how much of it is done, and leads to where the rest is done. */
export const CountingTitle = ({ label, counts, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.title}>
    <BlockTitle label={label} options={counts} externalBindingStyles={[styles.counts]} />
  </TouchableOpacity>
)

// The area to touch reaches into the gap above the block.
const REACH = 12

const styles = StyleSheet.create({
  title: { marginTop: -REACH, paddingTop: REACH },
  counts: { color: appColors.primary_plum },
})
