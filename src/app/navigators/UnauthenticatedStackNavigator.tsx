import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useSelector } from 'react-redux'

import { returnToSignIn } from '../../accounts/authentication/returnToSignIn'
import { hostChooserHeader } from '../../core/config/hostChooserHeader'
import { useStackScreenOptions } from '../../core/navigation/header/useStackScreenOptions'
import { Route } from '../../core/navigation/routes'
import { screenLayout } from '../../core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '../../core/navigation/stackNavigatorScreenOptions'
import { getIsProgramInvitePending } from '../../programmes/selectors'
import { LateScreen } from './LateScreen'

const Stack = createNativeStackNavigator()

// Whoever comes back to the sign-in has left what lies below it.
const signInOptions = { animationTypeForReplace: 'pop', gestureEnabled: false } as const
const whiteHeader = { headerBackgroundColor: 'background_white' } as const
const plumHeader = {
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
        getComponent={() =>
          require('../../accounts/authentication/screens/SignInContainer').SignInContainer
        }
        options={signInOptions}
      />
      <Stack.Screen
        name={Route.APISelection}
        component={LateScreen}
        options={useStackScreenOptions(hostChooserHeader)}
      />
      <Stack.Screen
        name={Route.OnboardingSelectSignUp}
        component={LateScreen}
        options={useStackScreenOptions({
          ...whiteHeader,
          title: 'app.onboarding.selectSignUp.title',
          gestureEnabled: false,
          onLeftButtonPress: returnToSignIn,
        })}
      />
      <Stack.Screen
        name={Route.ProgramInviteCode}
        component={LateScreen}
        options={useStackScreenOptions({
          ...whiteHeader,
          title: 'app.onboarding.inviteCode.title',
        })}
      />
      <Stack.Screen
        name={Route.OnboardingCodeSuccess}
        component={LateScreen}
        options={useStackScreenOptions({ ...plumHeader, gestureEnabled: false })}
      />
      <Stack.Screen
        name={Route.SelectRole}
        component={LateScreen}
        options={useStackScreenOptions({ ...whiteHeader, title: 'Select your role' })}
      />
      <Stack.Screen
        name={Route.SelectCountry}
        component={LateScreen}
        options={useStackScreenOptions({ ...whiteHeader, title: 'Select your country' })}
      />
      <Stack.Screen
        name={Route.SignUp}
        component={LateScreen}
        options={useStackScreenOptions({
          ...whiteHeader,
          title: 'Create an account',
          showLeftButton: !isInvitePending,
          gestureEnabled: !isInvitePending,
        })}
      />
      <Stack.Screen
        name={Route.ResetPassword}
        component={LateScreen}
        options={useStackScreenOptions(plumHeader)}
      />
      <Stack.Screen
        name={Route.CheckEmail}
        component={LateScreen}
        options={useStackScreenOptions(plumHeader)}
      />
      <Stack.Screen
        name={Route.VerifyResetCode}
        component={LateScreen}
        options={useStackScreenOptions(plumHeader)}
      />
      <Stack.Screen
        name={Route.EnterNewPassword}
        component={LateScreen}
        options={useStackScreenOptions(plumHeader)}
      />
      <Stack.Screen
        name={Route.UpdatePassword}
        component={LateScreen}
        options={useStackScreenOptions({
          ...plumHeader,
          showLeftButton: false,
          gestureEnabled: false,
        })}
      />
      <Stack.Screen
        name={Route.OTPEnterMobileNumber}
        component={LateScreen}
        options={useStackScreenOptions({
          ...whiteHeader,
          title: 'app.onboarding.OTPEnterMobileNumber.title',
          showLeftButton: false,
          gestureEnabled: false,
        })}
      />
      <Stack.Screen
        name={Route.OTPNeedHelp}
        component={LateScreen}
        options={useStackScreenOptions({ ...whiteHeader, title: 'app.onboarding.needHelp.title' })}
      />
      <Stack.Screen
        name={Route.OTPVerifyCode}
        component={LateScreen}
        options={useStackScreenOptions(whiteHeader)}
      />
      <Stack.Screen
        name={Route.OTPReverifyAccount}
        component={LateScreen}
        options={useStackScreenOptions({
          ...whiteHeader,
          title: 'app.login.OTPReverifyAccount.title',
          gestureEnabled: false,
        })}
      />
    </Stack.Navigator>
  )
}
