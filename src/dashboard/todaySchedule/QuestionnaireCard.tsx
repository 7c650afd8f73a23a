import ClipboardList from 'lucide-react-native/icons/clipboard-list'
import { useDispatch, useSelector } from 'react-redux'

import { Route } from '@/core/navigation/routes'
import { openQuestionnaire } from '@/questionnaires/actions'
import { getAllQuestionnairesAnswers } from '@/questionnaires/selectors'
import { getCurrentDate } from '@/schedule/calendar/selectors'
import type { QuestionnaireItem } from '@/schedule/events/types'
import { useOpenOnToday } from '../tabs/useOpenOnToday'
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
  const dispatch = useDispatch()
  const { openSchedule } = useOpenOnToday()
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
      onCompletedPress={() => openSchedule(Route.DailySchedule)}
      testID="scheduledQuestionnaire"
    >
      {completedFirst(questionnaires).map((item) => (
        <QuestionnaireRow
          key={item.questionnaireEventId}
          item={item}
          answers={answers[item.questionnaireEventId]}
          today={today}
          onPress={() => dispatch(openQuestionnaire({ item, from: Route.Dashboard }))}
        />
      ))}
    </ChecklistCard>
  )
}
