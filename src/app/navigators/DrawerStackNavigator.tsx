import { createDrawerNavigator } from '@react-navigation/drawer'
import type { DrawerContentComponentProps } from '@react-navigation/drawer'
import { useDeferredValue } from 'react'

import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import type { ScreensOf } from '@/core/navigation/types'
import { Drawer } from '@/dashboard/drawer/Drawer'
import { BottomTabsStackNavigator } from '@/dashboard/tabs/BottomTabsStackNavigator'
import { ScreenLoading } from '@/ui/screen/ScreenLoading'
import { noWayBackWhileLoading } from './noWayBackWhileLoading'

const DrawerStack = createDrawerNavigator<ScreensOf<'DrawerStackNavigator'>>()

/** The side menu. It is drawn once the first screen stands, which nobody should wait for. */
function DeferredDrawer({ navigation, state }: DrawerContentComponentProps) {
  const isLoading = state.routes[state.index].name === Route.AuthLoading
  return useDeferredValue(!isLoading) && <Drawer navigation={navigation} />
}

/** What stands between the sign-in and the tabs can't be left but by an answer. */
const onboardingStep = {
  headerBackgroundColor: 'background_plum_1',
  headerShadowVisible: false,
  showLeftButton: false,
  swipeEnabled: false,
} as const

/** The signed-in app: the side menu over the tabs and the screens above them. */
export function DrawerStackNavigator() {
  const profileStep = useStackScreenOptions({
    ...onboardingStep,
    title: 'app.settings.completeProfile.screenHeader',
  })
  const feedback = useWhiteHeader('app.feedback.title')
  return (
    <DrawerStack.Navigator
      drawerContent={(props) => <DeferredDrawer {...props} />}
      initialRouteName={Route.AuthLoading}
      screenLayout={screenLayout}
      screenOptions={{ drawerType: 'front' }}
      UNSTABLE_router={noWayBackWhileLoading}
    >
      <DrawerStack.Screen
        name={StackNavigatorRoute.BottomTabs}
        component={BottomTabsStackNavigator}
        options={useStackScreenOptions({ headerShown: false })}
      />
      <DrawerStack.Screen
        name={StackNavigatorRoute.Questionnaire}
        getComponent={() =>
          require('@/questionnaires/navigators/QuestionnaireStackNavigator')
            .QuestionnaireStackNavigator
        }
        options={useStackScreenOptions({ headerShown: false, swipeEnabled: false })}
      />
      <DrawerStack.Screen
        name={Route.SelectRoleInviteFlow}
        getComponent={() =>
          require('@/accounts/signUp/screens/SelectRoleContainer').SelectRoleContainer
        }
        options={profileStep}
      />
      <DrawerStack.Screen
        name={Route.OnboardingProgramConsent}
        getComponent={() => require('@/programmes/consent/screens/ProgramConsent').ProgramConsent}
        options={useStackScreenOptions({
          ...onboardingStep,
          title: 'app.onboarding.participationConsent.title',
        })}
      />
      <DrawerStack.Screen
        name={Route.DiagnosisDetails}
        getComponent={() =>
          require('@/accounts/profile/screens/DiagnosisDetailsContainer').DiagnosisDetailsContainer
        }
        options={profileStep}
      />
      <DrawerStack.Screen
        name={Route.SettingsCompleteProfile}
        getComponent={() => require('@/accounts/profile/screens/CompleteProfile').CompleteProfile}
        options={useWhiteHeader('app.settings.completeProfile.screenHeader', {
          showLeftButton: false,
          gestureEnabled: false,
          swipeEnabled: false,
        })}
      />
      <DrawerStack.Screen
        name={Route.FeedbackRoot}
        getComponent={() =>
          require('@/settings/feedback/screens/FeedbackContainer').FeedbackContainer
        }
        options={feedback}
      />
      <DrawerStack.Screen
        name={Route.FeedbackSubmitted}
        getComponent={() =>
          require('@/settings/feedback/screens/FeedbackSubmittedContainer')
            .FeedbackSubmittedContainer
        }
        options={feedback}
      />
      <DrawerStack.Screen
        name={Route.AuthLoading}
        component={ScreenLoading}
        options={useStackScreenOptions({ headerShown: false, gestureEnabled: false })}
      />
    </DrawerStack.Navigator>
  )
}
