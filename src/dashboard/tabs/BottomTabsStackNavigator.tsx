import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'

import { StackNavigatorRoute } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import type { ScreensOf } from '@/core/navigation/types'
import { DashboardStackNavigator } from '../navigators/DashboardStackNavigator'
import { TabBar } from './TabBar'

const Tabs = createBottomTabNavigator<ScreensOf<'BottomTabsStackNavigator'>>()

/** The five tabs of the signed-in app. */
export const BottomTabsStackNavigator = () => (
  <Tabs.Navigator
    initialRouteName={StackNavigatorRoute.Dashboard}
    screenLayout={screenLayout}
    tabBar={(props) => <TabBar {...props} />}
  >
    <Tabs.Screen
      name={StackNavigatorRoute.Dashboard}
      component={DashboardStackNavigator}
      options={{ title: 'Home', headerShown: false }}
    />
    <Tabs.Screen
      name={StackNavigatorRoute.Schedule}
      getComponent={() =>
        require('@/schedule/navigators/ScheduleStackNavigator').ScheduleStackNavigator
      }
      options={{ title: 'Schedule', headerShown: false }}
    />
    <Tabs.Screen
      name={StackNavigatorRoute.Track}
      getComponent={() => require('@/tracking/navigators/TrackStackNavigator').TrackStackNavigator}
      options={{ title: 'Track', headerShown: false }}
    />
    <Tabs.Screen
      name={StackNavigatorRoute.Reports}
      getComponent={() =>
        require('@/reports/navigators/ReportsStackNavigator').ReportsStackNavigator
      }
      options={{ title: 'Reports', headerShown: false }}
    />
    <Tabs.Screen
      name={StackNavigatorRoute.Articles}
      getComponent={() =>
        require('@/content/articles/navigators/ArticlesStackNavigator').ArticlesStackNavigator
      }
      options={{ title: 'Articles', headerShown: false }}
    />
  </Tabs.Navigator>
)
