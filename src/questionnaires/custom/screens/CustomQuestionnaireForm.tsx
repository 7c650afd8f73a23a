import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import type { ScreenProps } from '@/core/navigation/types'
import { KeyboardDismissButton } from '@/ui/buttons/KeyboardDismissButton'
import { QuestionnaireScreen } from '../../components/QuestionnaireScreen'
import { ProgressBar } from '../components/ProgressBar'
import { QuestionnaireFormNavigator } from '../components/QuestionnaireFormNavigator'
import { isAnswerRequired } from '../formAnswer'
import { Question } from '../questions/Question'
import { getCustomQuestionnaireEventId } from '../selectors'
import { useCustomQuestionnaire } from '../useCustomQuestionnaire'

export function CustomQuestionnaireForm(screen: ScreenProps<'QuestionnaireCustomForm'>) {
  const eventId = useSelector(getCustomQuestionnaireEventId)
  const form = useCustomQuestionnaire(screen)
  if (!form) return null
  const { currentQuestion, questionAnswer, setQuestionAnswer, isBusy } = form

  return (
    <QuestionnaireScreen eventId={eventId} onBackKey={form.onBackKey}>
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
    </QuestionnaireScreen>
  )
}

const styles = StyleSheet.create({ question: { flex: 1 } })
