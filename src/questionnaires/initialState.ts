import { StackNavigatorRoute } from '@/core/navigation/routes'
import { emptyEvent, emptySpec } from './custom/emptyRecords'
import type { QuestionnaireState } from './types'

export const initialState: QuestionnaireState = {
  steps: {},
  answers: {},
  currentQuestionnaireEventId: '',
  allQuestionnaires: [],
  questionnaireLoadedFromScreen: StackNavigatorRoute.Dashboard,
  customQuestionnaireSpec: { ...emptySpec, questionsMap: {} },
  customQuestionnaireEvent: { ...emptyEvent, answersMap: {}, path: [] },
  unsentAnswers: {},
  isRequestActive: false,
}
