import { StatusBar, StyleSheet, View } from 'react-native'
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Logo } from '@/ui/pictures/Logo'
import { OnboardingGreetingPicture } from '@/ui/pictures/OnboardingGreetingPicture'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'
import { Partners } from '../components/Partners'
import { partners } from '../partners'

const openSignIn = () => globalNavigate(Route.SignIn)

/** The first thing that a new user sees. */
export function Greeting() {
  const { top } = useSafeAreaInsets()
  return (
    <SafeAreaView
      edges={['bottom', 'left', 'right']}
      style={styles.screen}
      testID="onboardingGreetingScreen"
    >
      <StatusBar barStyle="dark-content" />
      <View style={[styles.upper, { paddingTop: top }]}>
        <Logo size={vrem(130)} />
        <PrimaryButton
          externalStyles={styles.button}
          onPress={() => globalNavigate(Route.Onboarding)}
          testID="onboardingGreetingButton"
          title="app.onboarding.createAccount"
        />
        <TextLink
          onPress={openSignIn}
          testID="navigateToSignInButton"
          title="app.onboarding.haveAccount"
        />
      </View>
      <View style={styles.lower}>
        {partners.length > 0 ? <Partners partners={partners} /> : <OnboardingGreetingPicture />}
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_white },
  upper: {
    flex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: vrem(12),
    backgroundColor: appColors.background_plum_1,
    borderBottomRightRadius: rem(72),
  },
  button: { width: rem(240) },
  lower: { flex: 1, padding: rem(12) },
})
