import Check from 'lucide-react-native/icons/check'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { device } from '@/platform/device'
import { CardChevron } from '@/ui/cards/CardChevron'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { textSize } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'

type Props = {
  name: string
  /** Follows the name. */
  dose?: string
  /** The user has this medication already. */
  isChecked?: boolean
  onPress: () => void
  testID?: string
}

export const listSidePadding = device.isTablet ? '4%' : '9%'

export const MedicationRow = ({ name, dose, isChecked, onPress, testID }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row} testID={testID}>
    <View style={styles.texts}>
      <LocalisedText verbatim={name} font={dose ? 'semiBold' : 'regular'} style={styles.text} />
      {dose && <LocalisedText verbatim={`, ${dose}`} style={styles.text} />}
    </View>
    {isChecked ? (
      <Check color={appColors.primary_purple} size={18} strokeWidth={3} />
    ) : (
      <CardChevron />
    )}
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
    minHeight: Math.max(rem(50), 44),
    paddingHorizontal: listSidePadding,
    paddingVertical: Spacing.s,
    backgroundColor: appColors.background_white,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  text: { flexShrink: 1, fontSize: textSize(16) },
})
