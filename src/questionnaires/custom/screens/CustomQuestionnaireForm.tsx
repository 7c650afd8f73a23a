import { StyleSheet, View } from 'react-native'

import type { ScreenProps } from '@/core/navigation/types'
import { KeyboardDismissButton } from '@/ui/buttons/KeyboardDismissButton'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { useQuestionnaireBackHandler } from '../../leaving/useQuitPrompt'
import { ProgressBar } from '../components/ProgressBar'
import { QuestionnaireFormNavigator } from '../components/QuestionnaireFormNavigator'
import { pageStyles } from '../components/ScrollingPage'
import { isAnswerRequired } from '../formAnswer'
import { Question } from '../questions/Question'
import { useCustomQuestionnaire } from '../useCustomQuestionnaire'

export function CustomQuestionnaireForm(screen: ScreenProps<'QuestionnaireCustomForm'>) {
  useQuestionnaireBackHandler()
  const form = useCustomQuestionnaire(screen)
  if (!form) return null
  const { currentQuestion, questionAnswer, setQuestionAnswer, isBusy } = form

  return (
    <ScreenContainer containerStyles={pageStyles.screen}>
      <ProgressBar {...form} />
      {/* Each question starts afresh: at its top, and with a slider of its own. */}
      <View key={currentQuestion.id} style={styles.question}>
        <Question
          question={currentQuestion}
          questionAnswer={questionAnswer}
          setQuestionAnswer={setQuestionAnswer}
          isBusy={isBusy}
        />
      </View>
      <QuestionnaireFormNavigator {...form} isRequired={isAnswerRequired(currentQuestion)} />
      <KeyboardDismissButton />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ question: { flex: 1 } })
