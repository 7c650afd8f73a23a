import ClipboardList from 'lucide-react-native/icons/clipboard-list'
import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { getAllQuestionnairesAnswers } from '@/questionnaires/selectors'
import { useOpenQuestionnaire } from '@/questionnaires/useOpenQuestionnaire'
import { getCurrentDate } from '@/schedule/calendar/selectors'
import type { QuestionnaireItem } from '@/schedule/events/types'
import { ChecklistCard } from './ChecklistCard'
import { QuestionnaireRow } from './QuestionnaireRow'

type Props = {
  projectName: string
  questionnaires: QuestionnaireItem[]
  completedQuestionnairesAmount: number
}

const completedFirst = (questionnaires: QuestionnaireItem[]) => [
  ...questionnaires.filter(({ isCompleted }) => isCompleted),
  ...questionnaires.filter(({ isCompleted }) => !isCompleted),
]

/** What one project asks of the user today. */
export function QuestionnaireCard({ projectName, questionnaires, ...props }: Props) {
  const answers = useSelector(getAllQuestionnairesAnswers)
  const today = useSelector(getCurrentDate)
  const open = useOpenQuestionnaire(Route.Dashboard)
  const count = questionnaires.length

  return (
    <ChecklistCard
      Icon={ClipboardList}
      badge={{ hasDot: true, testID: 'scheduledQuestionnairesIcon' }}
      title="app.dashboard.todaysSchedule.questionnaires.title"
      titleCompleted="app.dashboard.todaysSchedule.questionnaires.titleCompleted"
      options={{
        count,
        project: projectName,
        remaining: count - props.completedQuestionnairesAmount,
      }}
      onCompletedPress={() => globalNavigate(StackNavigatorRoute.Schedule)}
      testID="scheduledQuestionnaire"
    >
      {completedFirst(questionnaires).map((item) => (
        <QuestionnaireRow
          key={item.questionnaireEventId}
          item={item}
          answers={answers[item.questionnaireEventId]}
          today={today}
          onPress={() => open(item)}
        />
      ))}
    </ChecklistCard>
  )
}
