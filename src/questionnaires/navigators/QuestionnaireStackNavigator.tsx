import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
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

const useHeader = (title: string) =>
  useStackScreenOptions({
    title,
    headerBackgroundColor: 'background_white',
    onLeftButtonPress: useQuitPrompt(),
  })

const standard = () => require('../standard/screens/StandardQuestionnaireContainer')

export const QuestionnaireStackNavigator = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenOptions={screenOptions}
    UNSTABLE_router={oneScreenAtATime}
  >
    <Stack.Screen
      name={Route.QuestionnaireEQ5D}
      getComponent={() => standard().EQ5DContainer}
      options={useHeader('EQ-5D-5L Questionnaire')}
    />
    <Stack.Screen
      name={Route.QuestionnaireBN20}
      getComponent={() => standard().BN20Container}
      options={useHeader('BN20 Questionnaire')}
    />
    <Stack.Screen
      name={Route.QuestionnaireQLQC30}
      getComponent={() => standard().QLQC30Container}
      options={useHeader('QLQ-C30 Questionnaire')}
    />
    <Stack.Screen
      name={Route.QuestionnaireFACTG}
      getComponent={() => standard().FACTGContainer}
      options={useHeader('FACT-G Questionnaire')}
    />
  </Stack.Navigator>
)
