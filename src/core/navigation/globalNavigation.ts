import { CommonActions, createNavigationContainerRef } from '@react-navigation/core'

/** The one navigation container, for code outside screens. */
export const globalNavigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>()

/**
 * Opens a screen, or returns to it when it lies further down the stack. A screen inside another
 * navigator is reached by naming the navigator and its `screen`. Does nothing before the
 * container is ready.
 */
export function globalNavigate(name: string, params?: object) {
  if (!globalNavigationRef.isReady()) return
  // A navigator passes over a record of `params` that it has followed before, so it gets a copy.
  globalNavigationRef.dispatch(CommonActions.navigate(name, params && { ...params }, { pop: true }))
}

export function globalGoBack() {
  if (globalNavigationRef.isReady()) globalNavigationRef.goBack()
}

/** The focused route, or nothing before the container is ready. */
export function globalGetCurrentRoute(): { name: string; params?: object } | undefined {
  return globalNavigationRef.isReady() ? globalNavigationRef.getCurrentRoute() : undefined
}
