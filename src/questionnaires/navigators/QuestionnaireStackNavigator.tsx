import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { HeaderTitleContainer } from '@/core/navigation/header/HeaderTitleContainer'
import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { useQuitPrompt } from '../leaving/useQuitPrompt'
import { oneScreenAtATime } from './oneScreenAtATime'

const Stack = createNativeStackNavigator<ScreensOf<'QuestionnaireStackNavigator'>>()

// A slide would show the questionnaire before, which is being replaced.
const screenOptions = {
  ...stackNavigatorScreenOptions,
  freezeOnBlur: false,
  animation: 'none',
} as const

const useHeader = (title: string) => useWhiteHeader(title, { onLeftButtonPress: useQuitPrompt() })

/** A custom questionnaire brings its title along. Once begun, it is left by its own buttons. */
function useCustomHeader({ hasWayBack }: { hasWayBack: boolean }) {
  const options = useWhiteHeader('', {
    onLeftButtonPress: useQuitPrompt(),
    showLeftButton: hasWayBack,
    gestureEnabled: hasWayBack,
  })
  return ({ route }: { route: { params: { title: string } } }) => ({
    ...options,
    headerTitle: () => <HeaderTitleContainer title={route.params.title} />,
  })
}

export const QuestionnaireStackNavigator = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenOptions={screenOptions}
    UNSTABLE_router={oneScreenAtATime}
  >
    <Stack.Screen
      name={Route.QuestionnaireEQ5D}
      getComponent={() =>
        require('../standard/screens/StandardQuestionnaireContainer').EQ5DContainer
      }
      options={useHeader('EQ-5D-5L Questionnaire')}
    />
    <Stack.Screen
      name={Route.QuestionnaireBN20}
      getComponent={() =>
        require('../standard/screens/StandardQuestionnaireContainer').BN20Container
      }
      options={useHeader('BN20 Questionnaire')}
    />
    <Stack.Screen
      name={Route.QuestionnaireQLQC30}
      getComponent={() =>
        require('../standard/screens/StandardQuestionnaireContainer').QLQC30Container
      }
      options={useHeader('QLQ-C30 Questionnaire')}
    />
    <Stack.Screen
      name={Route.QuestionnaireFACTG}
      getComponent={() =>
        require('../standard/screens/StandardQuestionnaireContainer').FACTGContainer
      }
      options={useHeader('FACT-G Questionnaire')}
    />
    <Stack.Screen
      name={Route.QuestionnaireCustomWelcome}
      getComponent={() =>
        require('../custom/screens/CustomQuestionnaireWelcomeScreen')
          .CustomQuestionnaireWelcomeScreen
      }
      options={useCustomHeader({ hasWayBack: true })}
    />
    <Stack.Screen
      name={Route.QuestionnaireCustomForm}
      getComponent={() =>
        require('../custom/screens/CustomQuestionnaireForm').CustomQuestionnaireForm
      }
      options={useCustomHeader({ hasWayBack: false })}
    />
    <Stack.Screen
      name={Route.QuestionnaireCustomThankYou}
      getComponent={() => require('../custom/screens/ThankYouScreen').ThankYouScreen}
      options={useCustomHeader({ hasWayBack: false })}
    />
  </Stack.Navigator>
)
