import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import type { ComponentType } from 'react'

import {
  globalGetCurrentRoute,
  globalGoBack,
  globalNavigate,
  globalNavigateIn,
  globalNavigationRef,
} from './globalNavigation'
import { navigators, ROOT } from './navigators'
import { Route, StackNavigatorRoute } from './routes'
import type { NavigatorName } from './types'

const Blank = () => null

/** The app's navigators around blank screens. */
function navigatorOf(name: NavigatorName): ComponentType {
  const { Navigator, Screen } = (
    name === StackNavigatorRoute.BottomTabs
      ? createBottomTabNavigator()
      : createNativeStackNavigator()
  ) as ReturnType<typeof createNativeStackNavigator>
  const screens = navigators[name].map((held) => {
    const component =
      held in navigators && held !== name ? navigatorOf(held as NavigatorName) : Blank
    return <Screen key={held} name={held} component={component} />
  })
  return function Held() {
    return <Navigator screenOptions={{ headerShown: false }}>{screens}</Navigator>
  }
}

function whereAmI() {
  const names = []
  for (let state = globalNavigationRef.getRootState(); state;) {
    const route = state.routes[state.index]
    names.push(route.name.replace('StackNavigator', ''))
    state = route.state as typeof state
  }
  return names.slice(2).join(' > ')
}

beforeEach(() => {
  // It objects to the home screen that has the name of its stack.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const Root = navigatorOf(ROOT)
  render(
    <NavigationContainer ref={globalNavigationRef}>
      <Root />
    </NavigationContainer>,
  )
})

test('a screen of a tab that was never opened is reached in one call, above the first one', () => {
  act(() => globalNavigate(Route.CustomiseLog))
  expect(whereAmI()).toBe('Track > CustomiseLog')
  act(globalGoBack)
  expect(whereAmI()).toBe('Track > Track')
})

test('the parameters reach a screen in another navigator, each time it is asked for', () => {
  act(() => globalNavigate(Route.ResetPassword, { email: 'ann@example.org' }))
  act(() => globalNavigate(Route.OnboardingGreeting))
  act(() => globalNavigate(Route.ResetPassword, { email: 'bea@example.org' }))
  expect(globalGetCurrentRoute()?.params).toEqual({ email: 'bea@example.org' })
})

test('a screen that stands in two stacks opens in the nearer, or in the one that is named', () => {
  act(() => globalNavigate(Route.SettingsUnits))
  expect(whereAmI()).toBe('Dashboard > Settings > SettingsUnits')
  act(() => globalNavigateIn(StackNavigatorRoute.Track, Route.SettingsUnits))
  expect(whereAmI()).toBe('Track > SettingsUnits')
  act(() => globalNavigate(Route.SettingsConnectedDevices))
  expect(whereAmI()).toBe('Track > SettingsConnectedDevices')
})

test('the home tab is found as it was left, unless its home screen is named', () => {
  act(() => globalNavigate(Route.ContactUs))
  act(() => globalNavigate(StackNavigatorRoute.Track))
  act(() => globalNavigate(StackNavigatorRoute.Dashboard))
  expect(whereAmI()).toBe('Dashboard > ContactUs')
  act(() => globalNavigateIn(StackNavigatorRoute.Dashboard, StackNavigatorRoute.Dashboard))
  expect(whereAmI()).toBe('Dashboard > Dashboard')
})

// Never run: the compiler is its judge.
export function wrongNavigations() {
  // @ts-expect-error -- no such route
  globalNavigate('Nowhere')
  // @ts-expect-error -- its parameters are missing
  globalNavigate(Route.OTPVerifyCode)
  // @ts-expect-error -- they are another screen's
  globalNavigate(Route.OTPReverifyAccount, { isSignUpFlow: true })
  // @ts-expect-error -- it takes none
  globalNavigate(Route.SignIn, { email: 'ann@example.org' })
  // @ts-expect-error -- it is not in that navigator
  globalNavigateIn(StackNavigatorRoute.Reports, Route.SettingsUnits)
}
