import { CommonActions, createNavigationContainerRef } from '@react-navigation/core'
import type { NavigationState, PartialState } from '@react-navigation/core'

import { findWay, sharedDepth } from './findWay'
import type { Way } from './findWay'
import { navigators } from './navigators'
import { StackNavigatorRoute } from './routes'
import type { Destination, NavigatorName, RouteName, RoutesBelow } from './types'

/** The one navigation container, for code outside screens. */
export const globalNavigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>()

type Focus = { navigatorKey: string; routeName: string }

/** The mounted navigators that the user is in, from the root down. */
function focusChain(state?: NavigationState | PartialState<NavigationState>): Focus[] {
  if (state?.stale !== false) return []
  const route = state.routes[state.index]
  return [{ navigatorKey: state.key, routeName: route.name }, ...focusChain(route.state)]
}

const tabs: readonly RouteName[] = navigators[StackNavigatorRoute.BottomTabs]

/**
 * The parameters that lead a navigator along the rest of the way. They are a new object each time,
 * as a navigator ignores one that it has seen before. A tab that opens on a deeper screen keeps its
 * first one beneath, to go back to.
 */
function paramsAlong([name, ...rest]: Way, params?: object): object | undefined {
  if (rest.length === 0) return params && { ...params }
  return {
    screen: rest[0],
    params: paramsAlong(rest, params),
    pop: true,
    initial: !tabs.includes(name),
  }
}

function navigate([name, params]: readonly [RouteName, object?], inside?: NavigatorName) {
  if (!globalNavigationRef.isReady()) return
  const chain = focusChain(globalNavigationRef.getRootState())
  const here = chain.map(({ routeName }) => routeName)
  const way = findWay(name, here, inside)
  const depth = Math.min(sharedDepth(way, here), chain.length - 1)
  const rest = way.slice(depth)
  const action = CommonActions.navigate(rest[0], paramsAlong(rest, params), { pop: true })
  globalNavigationRef.dispatch({ ...action, target: chain[depth].navigatorKey })
}

/**
 * Opens a screen from anywhere, or returns to it when it lies further down its stack. Of a screen
 * that stands in two stacks it takes the nearer. Does nothing before the container is ready.
 */
export const globalNavigate = (...destination: Destination) => navigate(destination)

/** As `globalNavigate`, for a screen that stands in two stacks: opens the one inside a navigator. */
export const globalNavigateIn = <Navigator extends NavigatorName>(
  navigator: Navigator,
  ...destination: Destination<RoutesBelow<Navigator>>
) => navigate(destination as Destination, navigator)

export function globalGoBack() {
  if (globalNavigationRef.isReady()) globalNavigationRef.goBack()
}

/** Whether the screen on show is one of this navigator's, or lies further inside it. */
export const globalIsInside = (navigator: NavigatorName) =>
  globalNavigationRef.isReady() &&
  focusChain(globalNavigationRef.getRootState()).some(({ routeName }) => routeName === navigator)

/** The focused route, or nothing before the container is ready. */
export function globalGetCurrentRoute():
  { key: string; name: string; params?: object } | undefined {
  return globalNavigationRef.isReady() ? globalNavigationRef.getCurrentRoute() : undefined
}

/** Whether the user is still at one of these screens: a slow answer may find them elsewhere. */
export const globalIsAt = (...screens: RouteName[]) =>
  screens.some((screen) => screen === globalGetCurrentRoute()?.name)
