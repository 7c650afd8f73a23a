import { StyleSheet } from 'react-native'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { MailCodePicture } from '@/ui/pictures/MailCodePicture'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

/** Tells that a code is on its way. */
export const CheckEmail = () => (
  <ScreenContainer
    backgroundColor="background_plum_1"
    contentWrapperType="KeyboardAwareScrollView"
    containerStyles={styles.content}
  >
    <MailCodePicture size={rem(200)} />
    <LocalisedText
      translationKey="app.login.resetPassword.email.check"
      typography="h1"
      marginTop={VerticalSpacing.xl}
      role="heading"
      textAlign="center"
    />
    <PrimaryButton onPress={() => globalNavigate(Route.VerifyResetCode)} title="app.general.next" />
  </ScreenContainer>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingVertical: VerticalSpacing.xxxl },
})
