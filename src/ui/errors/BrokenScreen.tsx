import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '../buttons/PrimaryButton'
import { Logo } from '../pictures/Logo'
import { AlertText } from '../text/AlertText'
import { appColors } from '../theme/colors'
import { Spacing, VerticalSpacing } from '../theme/spacing'
import { rem } from '../theme/units'

/** Stands in place of a screen that fails to render. */
export const BrokenScreen = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.screen} testID="brokenScreen">
    <Logo size={rem(90)} />
    <AlertText
      translationKey="app.general.errors.somethingWentWrong"
      typography="description"
      textAlign="center"
      marginTop={VerticalSpacing.l}
    />
    <PrimaryButton onPress={onRetry} title="app.general.retry" />
  </View>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.screenX,
    backgroundColor: appColors.background_purple_3,
  },
})
