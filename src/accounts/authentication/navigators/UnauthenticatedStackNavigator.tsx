import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useStackScreenOptions } from '../../../core/navigation/header/useStackScreenOptions'
import { Route } from '../../../core/navigation/routes'
import { stackNavigatorScreenOptions } from '../../../core/navigation/stackNavigatorScreenOptions'

const Stack = createNativeStackNavigator()

/** Every screen that a signed-out user can reach. */
export const UnauthenticatedStackNavigator = () => (
  <Stack.Navigator initialRouteName={Route.SignIn} screenOptions={stackNavigatorScreenOptions}>
    <Stack.Screen
      name={Route.SignIn}
      getComponent={() => require('../screens/SignInContainer').SignInContainer}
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
