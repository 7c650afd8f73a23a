import { StyleSheet, Text } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import { rem } from '../theme/units'

/** Stands in place of a text that fails to render. */
export const Apology = () => (
  <Text style={styles.apology} maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}>
    {I18n.t('app.general.errors.somethingWentWrong')}
  </Text>
)

const styles = StyleSheet.create({
  apology: {
    color: appColors.accent_redAlert,
    fontFamily: RoundSansFont.regular,
    fontSize: rem(14),
  },
})
