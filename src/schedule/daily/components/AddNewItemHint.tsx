import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { HintArrow } from './HintArrow'

/** Shows a newcomer where to begin, until the day turns out to hold something. */
export const AddNewItemHint = () => (
  <View style={styles.hint} testID="myCareHint">
    <LocalisedText
      translationKey="app.mycare.schedule.hint.title"
      typography="screenTitle"
      role="heading"
      textAlign="center"
    />
    <LocalisedText
      translationKey="app.mycare.schedule.hint.subtitle"
      typography="description"
      textAlign="center"
      style={styles.subtitle}
    />
    <HintArrow />
  </View>
)

const styles = StyleSheet.create({
  hint: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.s,
    paddingBottom: vrem(120) + rem(32),
  },
  subtitle: { maxWidth: '60%' },
})
