import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { HeaderTitleContainer } from '@/core/navigation/header/HeaderTitleContainer'
import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { Route } from '@/core/navigation/routes'
import { screenLayout } from '@/core/navigation/screenLayout'
import { stackNavigatorScreenOptions } from '@/core/navigation/stackNavigatorScreenOptions'
import type { ScreensOf } from '@/core/navigation/types'
import { useQuitPrompt } from '../leaving/useQuitPrompt'
import type { StandardQuestionnaireId } from '../standard/types'
import { oneScreenAtATime } from './oneScreenAtATime'

const Stack = createNativeStackNavigator<ScreensOf<'QuestionnaireStackNavigator'>>()

// A slide would show the questionnaire before, which is being replaced.
const screenOptions = {
  ...stackNavigatorScreenOptions,
  freezeOnBlur: false,
  animation: 'none',
} as const

const useHeader = (name: StandardQuestionnaireId) =>
  useWhiteHeader(`app.questionnaire.${name}.screenHeader`, { onLeftButtonPress: useQuitPrompt() })

/** A custom questionnaire brings its title along. Once begun, it is left by its own buttons. */
function useCustomHeader({ hasWayBack }: { hasWayBack: boolean }) {
  const options = useWhiteHeader(undefined, {
    onLeftButtonPress: useQuitPrompt(),
    showLeftButton: hasWayBack,
    gestureEnabled: hasWayBack,
  })
  return ({ route }: { route: { params: { title: string } } }) => ({
    ...options,
    headerTitle: () => <HeaderTitleContainer verbatimTitle={route.params.title} />,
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
      options={useHeader('EQ5D')}
    />
    <Stack.Screen
      name={Route.QuestionnaireBN20}
      getComponent={() =>
        require('../standard/screens/StandardQuestionnaireContainer').BN20Container
      }
      options={useHeader('BN20')}
    />
    <Stack.Screen
      name={Route.QuestionnaireQLQC30}
      getComponent={() =>
        require('../standard/screens/StandardQuestionnaireContainer').QLQC30Container
      }
      options={useHeader('QLQC30')}
    />
    <Stack.Screen
      name={Route.QuestionnaireFACTG}
      getComponent={() =>
        require('../standard/screens/StandardQuestionnaireContainer').FACTGContainer
      }
      options={useHeader('FACTG')}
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
