import Plus from 'lucide-react-native/icons/plus'
import { View } from 'react-native'

import type { CalendarDate } from '@/core/time/dates'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { ListPage } from '../../../log/components/ListPage'
import { formatFullDate } from '../../../log/logDates'
import type { LogEntry } from '../../../log/types'
import { addButtonTitle } from '../addButtonTitle'
import { ActivitiesAdvice } from '../components/ActivitiesAdvice'
import { LoggedActivity } from '../components/LoggedActivity'
import { StepsCard } from '../components/StepsCard'
import type { StepsCardProps } from '../components/StepsCard'

const texts = 'app.logs.activitiesLogsList'

type Props = {
  day: CalendarDate
  isPrevDate: boolean
  stepsCard: StepsCardProps
  activities: LogEntry[]
  onDelete: (log: LogEntry) => void
  onAdd: () => void
  onBack: () => void
}

/** The steps and the activities of one day. */
export function LogSteps({ day, isPrevDate, stepsCard, activities, ...props }: Props) {
  const hasActivities = activities.length > 0
  const title = `${texts}.title.${isPrevDate ? 'otherDay' : 'today'}` as const
  return (
    <ListPage
      title={hasActivities || isPrevDate ? title : undefined}
      subtitle={formatFullDate(day)}
      footer={
        <>
          <PrimaryButton
            leftTitleAccessory={<Plus color={appColors.primary_white} size={rem(20)} />}
            onPress={props.onAdd}
            verbatimTitle={addButtonTitle(isPrevDate, stepsCard.steps)}
          />
          <TextLink onPress={props.onBack} title={`${texts}.back`} />
        </>
      }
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
    </ListPage>
  )
}
