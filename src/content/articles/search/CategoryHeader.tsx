import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { textSize } from '@/ui/theme/typography'
import { rem, vrem } from '@/ui/theme/units'

export const CategoryHeader = ({ label }: { label: TranslationKey }) => (
  <LocalisedText translationKey={label} font="semiBold" role="heading" style={styles.band} />
)

const styles = StyleSheet.create({
  band: {
    paddingVertical: vrem(5),
    paddingHorizontal: rem(30),
    fontSize: textSize(12),
    backgroundColor: appColors.background_purple_3,
  },
})
