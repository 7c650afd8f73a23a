import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import type { ScreensOf } from '@/core/navigation/types'

const Stack = createNativeStackNavigator<ScreensOf<'OnboardingStackNavigator'>>()

/** The way of a new user from the greeting to the sign-up; there is no way back on it. */
export const OnboardingStackNavigator = () => (
  <Stack.Navigator
    initialRouteName={Route.OnboardingGreeting}
    screenLayout={screenLayout}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
  >
    <Stack.Screen
      name={Route.OnboardingGreeting}
      getComponent={() => require('../screens/Greeting').Greeting}
    />
    <Stack.Screen
      name={Route.Onboarding}
      getComponent={() => require('../screens/IntroductionContainer').IntroductionContainer}
    />
  </Stack.Navigator>
)
