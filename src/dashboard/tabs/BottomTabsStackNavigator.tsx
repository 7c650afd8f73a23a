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
    screenOptions={{ headerShown: false }}
    tabBar={(props) => <TabBar {...props} />}
  >
    <Tabs.Screen name={StackNavigatorRoute.Dashboard} component={DashboardStackNavigator} />
    <Tabs.Screen
      name={StackNavigatorRoute.Schedule}
      getComponent={() =>
        require('@/schedule/navigators/ScheduleStackNavigator').ScheduleStackNavigator
      }
    />
    <Tabs.Screen
      name={StackNavigatorRoute.Track}
      getComponent={() => require('@/tracking/navigators/TrackStackNavigator').TrackStackNavigator}
    />
    <Tabs.Screen
      name={StackNavigatorRoute.Reports}
      getComponent={() =>
        require('@/reports/navigators/ReportsStackNavigator').ReportsStackNavigator
      }
    />
    <Tabs.Screen
      name={StackNavigatorRoute.Articles}
      getComponent={() =>
        require('@/content/articles/navigators/ArticlesStackNavigator').ArticlesStackNavigator
      }
    />
  </Tabs.Navigator>
)
