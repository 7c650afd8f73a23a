/*
 * Renders an outlined button with a chevron beside its title. The page that uses it chooses only
 * the title, as a translation key; what a press does is fixed here to the shared go-back function,
 * so the page needs no navigation prop of its own.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { StyleSheet } from 'react-native'

import { globalGoBack } from '@/core/navigation/globalNavigation'
import type { TranslationKey } from '@/i18n/types'
import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

/** The way back at the end of a long page. */
export const BackToReports = ({ title }: { title: TranslationKey }) => (
  <OutlineButton
    title={title}
    onPress={globalGoBack}
    typography="smallDescriptionSemiBold"
    leftTitleAccessory={<ChevronLeft color={appColors.primary_blue} size={rem(20)} />}
    externalStyles={styles.button}
  />
)

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    width: 'auto',
    marginTop: Spacing.s,
    paddingHorizontal: Spacing.l,
  },
})
