import { NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import type { UnknownAction } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { globalGoBack, globalNavigationRef } from '../navigation/globalNavigation'
import { useScreenTracking } from './useScreenTracking'

const Stack = createNativeStackNavigator()

function Article({ route }: { route: { params?: object } }) {
  useScreenTracking('SingleArticle', { 'Article ID': (route.params as { id: string }).id })
  return null
}

function List() {
  useScreenTracking()
  return null
}

function renderScreens() {
  const told: string[] = []
  const store = configureStore({
    reducer: (state = {}, { type, payload }: UnknownAction) => {
      const { eventName, properties } = (payload ?? {}) as {
        eventName: string
        properties?: object
      }
      if (payload) told.push([type, eventName, ...Object.values(properties ?? {})].join(' '))
      return state
    },
  })
  render(
    <Provider store={store}>
      <NavigationContainer ref={globalNavigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Select your role" component={List} />
          <Stack.Screen name="Article" component={Article} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  return told
}

test('a screen tells when it comes to the front, when it leaves, and when it shows another thing', () => {
  const told = renderScreens()
  act(() => globalNavigationRef.dispatch(StackActions.push('Article', { id: 'a1' })))
  act(() => globalNavigationRef.setParams({ id: 'a1' } as never))
  act(() => globalNavigationRef.setParams({ id: 'a2' } as never))
  act(globalGoBack)

  expect(told.filter((line) => !line.endsWith('Select your role'))).toEqual([
    'TRACK_MIXPANEL_DURATION stayedOnSingleArticle',
    'TRACK_MIXPANEL_EVENT openedSingleArticle a1',
    'TRACK_MIXPANEL_EVENT stayedOnSingleArticle a1',
    'TRACK_MIXPANEL_DURATION stayedOnSingleArticle',
    'TRACK_MIXPANEL_EVENT openedSingleArticle a2',
    'TRACK_MIXPANEL_EVENT stayedOnSingleArticle a2',
  ])
  expect(told).toContain('TRACK_MIXPANEL_EVENT openedSelect your role')
})
