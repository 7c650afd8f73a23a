import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { UnauthenticatedStackNavigator } from '@/accounts/authentication/navigators/UnauthenticatedStackNavigator'
import { OnboardingStackNavigator } from '@/accounts/onboarding/navigators/OnboardingStackNavigator'
import { getIsFirstRun } from '@/accounts/onboarding/selectors'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import { getIsAuthenticated } from '@/accounts/user/selectors'
import { DownTimeStackNavigator } from '@/core/downtime/navigators/DownTimeStackNavigator'
import { getDownTime } from '@/core/downtime/selectors'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { getIsUpdateRequired } from '@/core/version/selectors'
import { DrawerStackNavigator } from './DrawerStackNavigator'

const Stack = createNativeStackNavigator<ScreensOf<'AppNavigator'>>()

/** Shows the stack that the state asks for: downtime, the signed-in app, or the way into it. */
export function AppNavigator() {
  const isAuthenticated = useSelector(getIsAuthenticated)
  const isUpdateRequired = useSelector(getIsUpdateRequired)
  const isFirstRun = useSelector(getIsFirstRun)
  const { isDown } = useSelector(getDownTime)
  const dispatch = useDispatch()

  useEffect(() => {
    // The signed-in app opens on its loading screen, which only the user's details lead out of.
    if (isAuthenticated && !isDown) dispatch(getUserDetailsRequest(IN_BACKGROUND))
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a sign-in asks for them itself
  }, [isDown])

  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={stackNavigatorScreenOptions}>
      {isDown ? (
        <Stack.Screen name={StackNavigatorRoute.DownTime} component={DownTimeStackNavigator} />
      ) : isAuthenticated ? (
        <Stack.Screen name={StackNavigatorRoute.Drawer} component={DrawerStackNavigator} />
      ) : isUpdateRequired ? (
        <Stack.Screen
          name={Route.ForceUpdate}
          getComponent={() =>
            require('@/core/version/screens/ForceUpdateContainer').ForceUpdateContainer
          }
        />
      ) : (
        <>
          {isFirstRun && (
            <Stack.Screen
              name={StackNavigatorRoute.Onboarding}
              component={OnboardingStackNavigator}
            />
          )}
          <Stack.Screen
            name={StackNavigatorRoute.Unauthenticated}
            component={UnauthenticatedStackNavigator}
          />
        </>
      )}
    </Stack.Navigator>
  )
}
