import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { hostChooserHeader } from '../../../core/config/hostChooserHeader'
import { useStackScreenOptions } from '../../../core/navigation/header/useStackScreenOptions'
import { Route } from '../../../core/navigation/routes'
import { screenLayout } from '../../../core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '../../../core/navigation/stackNavigatorScreenOptions'

const Stack = createNativeStackNavigator()

const passwordHeader = {
  headerBackgroundColor: 'background_plum_1',
  headerShadowVisible: false,
} as const

/** Every screen that a signed-out user can reach. */
export const UnauthenticatedStackNavigator = () => (
  <Stack.Navigator
    initialRouteName={Route.SignIn}
    screenLayout={screenLayout}
    screenOptions={stackNavigatorScreenOptions}
  >
    <Stack.Screen
      name={Route.SignIn}
      getComponent={() => require('../screens/SignInContainer').SignInContainer}
    />
    <Stack.Screen
      name={Route.APISelection}
      getComponent={() =>
        require('../../../core/config/screens/APIHostSelectionContainer').APIHostSelectionContainer
      }
      options={useStackScreenOptions(hostChooserHeader)}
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
      name={Route.OTPVerifyCode}
      getComponent={() => require('../screens/OTPVerifyCodeContainer').OTPVerifyCodeContainer}
      options={useStackScreenOptions({ headerBackgroundColor: 'background_white' })}
    />
    <Stack.Screen
      name={Route.OTPReverifyAccount}
      getComponent={() =>
        require('../screens/OTPReverifyAccountContainer').OTPReverifyAccountContainer
      }
      options={useStackScreenOptions({
        title: 'app.login.OTPReverifyAccount.title',
        headerBackgroundColor: 'background_white',
        gestureEnabled: false,
      })}
    />
  </Stack.Navigator>
)
