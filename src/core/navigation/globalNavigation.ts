import { CommonActions, createNavigationContainerRef } from '@react-navigation/core'

/** The one navigation container, for code outside screens. */
export const globalNavigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>()

// A navigator follows only a record of `params` that it has not seen before, so it gets a copy. How
// to come to its own `screen` it reads there, too.
const paramsFor = (params?: object) =>
  params && ('screen' in params ? { pop: true, ...params } : { ...params })

/**
 * Opens a screen, or returns to it when it lies further down the stack. A screen inside another
 * navigator is reached by naming the navigator and its `screen`. Does nothing before the
 * container is ready.
 */
export function globalNavigate(name: string, params?: object) {
  if (!globalNavigationRef.isReady()) return
  globalNavigationRef.dispatch(CommonActions.navigate(name, paramsFor(params), { pop: true }))
}

export function globalGoBack() {
  if (globalNavigationRef.isReady()) globalNavigationRef.goBack()
}

/** The focused route, or nothing before the container is ready. */
export function globalGetCurrentRoute(): { name: string; params?: object } | undefined {
  return globalNavigationRef.isReady() ? globalNavigationRef.getCurrentRoute() : undefined
}
