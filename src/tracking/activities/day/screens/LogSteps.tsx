import { View } from 'react-native'

import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { DayPage } from '../../../log/components/DayPage'
import type { LogEntry } from '../../../log/types'
import { addButtonTitle } from '../addButtonTitle'
import { ActivitiesAdvice } from '../components/ActivitiesAdvice'
import { LoggedActivity } from '../components/LoggedActivity'
import { StepsCard } from '../components/StepsCard'
import type { StepsCardProps } from '../components/StepsCard'

type Props = {
  day: CalendarDate
  /** Whether the next log is of an earlier day. */
  isPrevDate: boolean
  stepsCard: StepsCardProps
  activities: LogEntry[]
  onDelete: (log: LogEntry) => void
  onAdd: () => void
}

/** The steps and the activities of one day. */
export function LogSteps({ day, isPrevDate, stepsCard, activities, ...props }: Props) {
  const hasActivities = activities.length > 0
  return (
    <DayPage
      addButton={{
        title: addButtonTitle(isPrevDate, stepsCard.steps),
        onPress: props.onAdd,
      }}
      day={day}
      hasHeading={hasActivities || !isDateCurrent(day)}
      texts="app.logs.activitiesLogsList"
    >
      <StepsCard {...stepsCard} />
      {hasActivities ? (
        <View role="list">
          {activities.map((log) => (
            <LoggedActivity key={log.logId} log={log} onDelete={props.onDelete} />
          ))}
        </View>
      ) : (
        <ActivitiesAdvice />
      )}
    </DayPage>
  )
}
