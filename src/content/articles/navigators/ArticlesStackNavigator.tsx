import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { ArticlesList } from '../library/screens/ArticlesList'

const Stack = createNativeStackNavigator<ScreensOf<'ArticlesStackNavigator'>>()

/** The Articles tab: the library, and what is opened from it. */
export const ArticlesStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={stackNavigatorScreenOptions}>
    <Stack.Screen
      name={Route.Articles}
      component={ArticlesList}
      options={useWhiteHeader('app.drawer.articles', {
        headerShadowVisible: false,
        isLeftButtonMenu: true,
      })}
    />
    <Stack.Screen
      name={Route.SingleArticle}
      getComponent={() => require('../single/SingleArticleContainer').SingleArticleContainer}
    />
    <Stack.Screen
      name={StackNavigatorRoute.Programme}
      getComponent={() =>
        require('@/programmes/navigators/ProgrammeStackNavigator').ProgrammeStackNavigator
      }
      options={useWhiteHeader('app.programmes.articles.viewHeader')}
    />
  </Stack.Navigator>
)
