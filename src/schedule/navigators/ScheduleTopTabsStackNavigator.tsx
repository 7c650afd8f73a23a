/*
 * Shows the daily schedule and the schedule's management as two swipeable top tabs. Layout and
 * styling are constants built once when the module loads, while the titles are translated at each
 * render so that they can follow the language.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs'
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs'

import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import type { ScreensOf } from '@/core/navigation/types'
import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { entireScreenWidth, rem } from '@/ui/theme/units'

const Tabs = createMaterialTopTabNavigator<ScreensOf<'ScheduleTopTabsStackNavigator'>>()

/**
 * The bar scales with the screen but does not shrink below 44: if rem(50) comes to 40 the height
 * is 44, and if it comes to 55 it stays 55.
 */
const barHeight = Math.max(rem(50), 44)

// Until they are measured, the tabs would lie on top of each other.
const initialLayout = { width: entireScreenWidth }

/**
 * With lazy set, a tab's screen is rendered when the tab is first visited. Labels keep the case of
 * their translation because textTransform is none; the tab bar would otherwise show them in
 * capitals on Android.
 */
const screenOptions: MaterialTopTabNavigationOptions = {
  lazy: true,
  tabBarActiveTintColor: appColors.primary_plum,
  tabBarInactiveTintColor: appColors.primary_blue,
  tabBarIndicatorStyle: { backgroundColor: appColors.primary_plum },
  tabBarItemStyle: { minHeight: barHeight },
  tabBarLabelStyle: { fontFamily: RoundSansFont.regular, fontSize: rem(14), textTransform: 'none' },
  tabBarStyle: {
    backgroundColor: appColors.background_white,
    ...elevationShadowStyle(2, appColors.border_gray_1),
  },
}

export function ScheduleTopTabsStackNavigator() {
  // The result is not used. The call makes the component render again when the locale changes;
  // without it the titles from I18n.t would stay in the old language.
  useLocale()
  return (
    <Tabs.Navigator
      initialLayout={initialLayout}
      screenLayout={screenLayout}
      screenOptions={screenOptions}
    >
      <Tabs.Screen
        name={Route.DailySchedule}
        getComponent={() => require('../daily/screens/DailyScheduleScreen').DailyScheduleScreen}
        options={{
          title: I18n.t('app.mycare.schedule.tabs.daily'),
          tabBarButtonTestID: 'schedule-daily',
        }}
      />
      <Tabs.Screen
        name={Route.ManageSchedule}
        getComponent={() => require('../manage/screens/ManageCareContainer').ManageCareContainer}
        options={{
          title: I18n.t('app.mycare.schedule.tabs.manage'),
          tabBarButtonTestID: 'manage-daily',
        }}
      />
    </Tabs.Navigator>
  )
}
