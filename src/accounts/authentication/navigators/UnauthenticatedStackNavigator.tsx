import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useSelector } from 'react-redux'

import { hostChooserHeader } from '@/core/config/hostChooserHeader'
import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { getIsProgramInvitePending } from '@/programmes/selectors'
import { returnToSignIn } from '../returnToSignIn'

const Stack = createNativeStackNavigator<ScreensOf<'UnauthenticatedStackNavigator'>>()

// Whoever comes back to the sign-in has left what lies below it.
const signInOptions = { animationTypeForReplace: 'pop', gestureEnabled: false } as const
const passwordHeader = {
  headerBackgroundColor: 'background_plum_1',
  headerShadowVisible: false,
} as const

/** Every screen that a signed-out user can reach. */
export function UnauthenticatedStackNavigator() {
  const isInvitePending = useSelector(getIsProgramInvitePending)
  return (
    <Stack.Navigator
      initialRouteName={Route.SignIn}
      screenLayout={screenLayout}
      screenOptions={stackNavigatorScreenOptions}
    >
      <Stack.Screen
        name={Route.SignIn}
        getComponent={() => require('../screens/SignInContainer').SignInContainer}
        options={signInOptions}
      />
      <Stack.Screen
        name={Route.APISelection}
        getComponent={() =>
          require('@/core/config/screens/APIHostSelectionContainer').APIHostSelectionContainer
        }
        options={useStackScreenOptions(hostChooserHeader)}
      />
      <Stack.Screen
        name={Route.OnboardingSelectSignUp}
        getComponent={() =>
          require('../../signUp/screens/SelectSignUpContainer').SelectSignUpContainer
        }
        options={useWhiteHeader('app.onboarding.selectSignUp.title', {
          gestureEnabled: false,
          onLeftButtonPress: returnToSignIn,
        })}
      />
      <Stack.Screen
        name={Route.ProgramInviteCode}
        getComponent={() => require('../../signUp/screens/InviteCode').InviteCode}
        options={useWhiteHeader('app.onboarding.inviteCode.title')}
      />
      <Stack.Screen
        name={Route.OnboardingCodeSuccess}
        getComponent={() => require('../../signUp/screens/InviteCodeSuccess').InviteCodeSuccess}
        options={useStackScreenOptions({
          headerBackgroundColor: 'background_plum_1',
          headerShadowVisible: false,
          gestureEnabled: false,
        })}
      />
      <Stack.Screen
        name={Route.SelectRole}
        getComponent={() => require('../../signUp/screens/SelectRoleContainer').SelectRoleContainer}
        options={useWhiteHeader('app.completeProfile.selectRole.screenHeader')}
      />
      <Stack.Screen
        name={Route.SelectCountry}
        getComponent={() =>
          require('../../signUp/screens/SelectCountryContainer').SelectCountryContainer
        }
        options={useWhiteHeader('app.completeProfile.selectCountry.screenHeader')}
      />
      <Stack.Screen
        name={Route.SignUp}
        getComponent={() => require('../../signUp/screens/SignUpContainer').SignUpContainer}
        options={useWhiteHeader('app.login.signUp.screenHeader', {
          showLeftButton: !isInvitePending,
          gestureEnabled: !isInvitePending,
        })}
      />
      <Stack.Screen
        name={Route.ResetPassword}
        getComponent={() =>
          require('../../passwordReset/screens/ResetPasswordContainer').ResetPasswordContainer
        }
        options={useStackScreenOptions(passwordHeader)}
      />
      <Stack.Screen
        name={Route.CheckEmail}
        getComponent={() => require('../../passwordReset/screens/CheckEmail').CheckEmail}
        options={useStackScreenOptions(passwordHeader)}
      />
      <Stack.Screen
        name={Route.VerifyResetCode}
        getComponent={() =>
          require('../../passwordReset/screens/VerifyResetCodeContainer').VerifyResetCodeContainer
        }
        options={useStackScreenOptions(passwordHeader)}
      />
      <Stack.Screen
        name={Route.EnterNewPassword}
        getComponent={() =>
          require('../../passwordReset/screens/EnterNewPasswordContainer').EnterNewPasswordContainer
        }
        options={useStackScreenOptions(passwordHeader)}
      />
      <Stack.Screen
        name={Route.UpdatePassword}
        getComponent={() =>
          require('../../passwordReset/screens/UpdatePasswordContainer').UpdatePasswordContainer
        }
        options={useStackScreenOptions({
          ...passwordHeader,
          showLeftButton: false,
          gestureEnabled: false,
        })}
      />
      <Stack.Screen
        name={Route.OTPEnterMobileNumber}
        getComponent={() =>
          require('../screens/OTPEnterMobileNumberContainer').OTPEnterMobileNumberContainer
        }
        options={useWhiteHeader('app.onboarding.OTPEnterMobileNumber.title', {
          showLeftButton: false,
          gestureEnabled: false,
        })}
      />
      <Stack.Screen
        name={Route.OTPNeedHelp}
        getComponent={() => require('../screens/OTPNeedHelpContainer').OTPNeedHelpContainer}
        options={useWhiteHeader('app.onboarding.needHelp.title')}
      />
      <Stack.Screen
        name={Route.OTPVerifyCode}
        getComponent={() => require('../screens/OTPVerifyCodeContainer').OTPVerifyCodeContainer}
        options={useWhiteHeader()}
      />
      <Stack.Screen
        name={Route.OTPReverifyAccount}
        getComponent={() =>
          require('../screens/OTPReverifyAccountContainer').OTPReverifyAccountContainer
        }
        options={useWhiteHeader('app.login.OTPReverifyAccount.title', { gestureEnabled: false })}
      />
    </Stack.Navigator>
  )
}
