import { useSelector } from 'react-redux'

import { getAllowFreeText } from '@/accounts/user/selectors'
import { formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { getIsItemBeingLogged } from '../../events/kinds'
import { getEventsBeingLogged } from '../../events/selectors'
import { timingOf } from '../cards/cardState'
import { DoseCard } from '../cards/DoseCard'
import { QuestionnaireScheduleItem } from '../cards/QuestionnaireScheduleItem'
import { ScheduleItem } from '../cards/ScheduleItem'
import { ScheduleTime } from '../cards/ScheduleTime'
import type { DayKind } from '../dayKind'
import type { Row } from '../rows'
import { useCardPresses } from './useCardPresses'

type Props = {
  row: Row
  selectedDate: CalendarDate
  dayKind: DayKind
  currentTime: number
  phoneZone: string
  showTimezones: boolean
}

/** Gives a row's card just what it shows of the clock and the store. */
export function ScheduleRow({ row, selectedDate, dayKind, currentTime, ...zones }: Props) {
  const allowFreeText = useSelector(getAllowFreeText)
  const eventsBeingLogged = useSelector(getEventsBeingLogged)
  const { onItemPress, onMedGroupPress, onSaveReportPress } = useCardPresses()
  const isNextDaySelected = dayKind === 'future'
  const timing = timingOf(row.timestamp, dayKind, currentTime)
  const isAwaited = 'item' in row && getIsItemBeingLogged(row.item, eventsBeingLogged)
  const cardProps = { timing, allowFreeText, ...zones, isAwaited, onItemPress }

  switch (row.kind) {
    case 'currentTimeBlock':
      return <ScheduleTime currentTime={currentTime} showTimezones={zones.showTimezones} />
    case 'questionnaire':
      return (
        <QuestionnaireScheduleItem
          isNextDaySelected={isNextDaySelected}
          item={row.item}
          selectedDate={selectedDate}
          time={formatTime(isNextDaySelected || row.item.isCompleted ? row.timestamp : currentTime)}
        />
      )
    case 'appointment':
      return (
        <ScheduleItem
          {...cardProps}
          isBeingLogged={getIsItemBeingLogged(row.item, eventsBeingLogged)}
          item={row.item}
          onSaveReportPress={dayKind === 'today' ? onSaveReportPress : undefined}
        />
      )
    case 'dose':
      return (
        <DoseCard
          {...cardProps}
          eventsBeingLogged={eventsBeingLogged}
          group={row.group}
          isNextDaySelected={isNextDaySelected}
          item={row.item}
          onMedGroupPress={onMedGroupPress}
        />
      )
  }
}
