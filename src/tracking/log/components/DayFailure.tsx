import type { StyleProp, ViewStyle } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useRetryOnReturn } from '@/core/navigation/useRetryOnReturn'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { Steering } from '@/core/requests/types'
import { useHasFailed } from '@/core/requests/useHasFailed'
import type { CalendarDate } from '@/core/time/dates'
import { useIsOverdue } from '@/ui/hooks/useIsOverdue'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { getLogsRequest } from '../requests'
import { getIsDayKnown } from '../selectors'

type Props = { day: CalendarDate; style?: StyleProp<ViewStyle> }

/** A list without what could not be fetched would pass for a lost log, which is then entered twice. */
export function DayFailure({ day, style }: Props) {
  const dispatch = useDispatch()
  const hasFailed = useHasFailed(getLogsRequest)
  // What an earlier fetch brought of the day stays on show if this one fails too.
  const fetchDay = (steering: Steering) =>
    void dispatch(getLogsRequest({ startDate: day, endDate: day, ...steering }))
  const isRetrying = useRetryOnReturn(hasFailed, () => fetchDay(IN_BACKGROUND))
  const isOverdue = useIsOverdue(useSelector(getIsDayKnown) ? undefined : day)
  if (!hasFailed && !isOverdue) return null
  return (
    <LoadFailure
      isRetrying={isRetrying}
      onRetry={() => fetchDay({ isWaitedFor: false })}
      style={style}
      text="app.logs.log.notLoaded"
    />
  )
}
