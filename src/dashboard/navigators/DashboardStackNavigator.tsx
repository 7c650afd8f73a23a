import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useSelector } from 'react-redux'

import { getUserRole } from '@/accounts/user/selectors'
import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { useConsentScreenOptions } from '@/programmes/consent/useConsentScreenOptions'
import { appColors } from '@/ui/theme/colors'
import { Dashboard } from '../home/screens/Dashboard'

const Stack = createNativeStackNavigator<ScreensOf<'DashboardStackNavigator'>>()

const getContentScreen = () => require('../information/screens/Content').Content

/** The bar of the other tabs, but on Home's picture, and not before there is one. */
const useHeaderOnPicture = () => ({
  ...useStackScreenOptions({
    title: 'app.dashboard.homePage.header',
    headerShadowVisible: false,
    headerShown: !!useSelector(getUserRole),
    isLeftButtonMenu: true,
  }),
  headerStyle: { backgroundColor: appColors.background_transparent },
  headerTransparent: true,
})

/** The Home tab: the home screen, and what its cards and the side menu open above it. */
export const DashboardStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={stackNavigatorScreenOptions}>
    <Stack.Screen
      name={StackNavigatorRoute.Dashboard}
      component={Dashboard}
      options={useHeaderOnPicture()}
    />
    <Stack.Screen
      name={Route.Breathing}
      getComponent={() => require('../breathing/screens/BreathingContainer').BreathingContainer}
    />
    <Stack.Screen
      name={Route.CoursesAll}
      getComponent={() =>
        require('@/content/courses/screens/AllCoursesContainer').AllCoursesContainer
      }
      options={useWhiteHeader('app.courses.allCourses.screenHeader')}
    />
    <Stack.Screen
      name={Route.CoursesAllSteps}
      getComponent={() =>
        require('@/content/courses/screens/CourseAllStepsContainer').CourseAllStepsContainer
      }
      options={useWhiteHeader()}
    />
    <Stack.Screen
      name={Route.CoursesStep}
      getComponent={() =>
        require('@/content/courses/screens/CourseStepContainer').CourseStepContainer
      }
      options={useWhiteHeader()}
    />
    <Stack.Screen
      name={Route.Content}
      getComponent={getContentScreen}
      options={useWhiteHeader('app.dashboard.learnAboutTheApp.screenHeader')}
    />
    <Stack.Screen
      name={Route.LearnAboutTheApp}
      getComponent={getContentScreen}
      options={useWhiteHeader('app.dashboard.learnAboutTheApp.screenHeader')}
    />
    <Stack.Screen
      name={Route.SingleArticle}
      getComponent={() =>
        require('@/content/articles/single/SingleArticleContainer').SingleArticleContainer
      }
    />
    <Stack.Screen
      name={Route.ChatBot}
      getComponent={() => require('@/chatbot/screens/ChatBotContainer').ChatBotContainer}
    />
    <Stack.Screen
      name={Route.SettingsSaved}
      getComponent={() => require('@/chatbot/saved/SavedContainer').SavedContainer}
      options={useWhiteHeader('app.drawer.saved')}
    />
    <Stack.Screen
      name={Route.ContactUs}
      getComponent={() =>
        require('@/settings/contactUs/screens/ContactUsContainer').ContactUsContainer
      }
      options={useWhiteHeader('app.contactUs.screenHeader')}
    />
    <Stack.Screen
      name={StackNavigatorRoute.Programme}
      getComponent={() =>
        require('@/programmes/navigators/ProgrammeStackNavigator').ProgrammeStackNavigator
      }
    />
    <Stack.Screen
      name={Route.SettingsProgramConsent}
      getComponent={() =>
        require('@/programmes/consent/screens/SettingsProgramConsent').SettingsProgramConsent
      }
      options={useConsentScreenOptions()}
    />
    <Stack.Screen
      name={StackNavigatorRoute.Settings}
      getComponent={() =>
        require('@/settings/navigators/SettingsStackNavigator').SettingsStackNavigator
      }
    />
  </Stack.Navigator>
)
