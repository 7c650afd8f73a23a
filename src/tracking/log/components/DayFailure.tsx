import type { StyleProp, ViewStyle } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useRetryOnReturn } from '@/core/navigation/useRetryOnReturn'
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
  const query = { startDate: day, endDate: day }
  const retry = () => void dispatch(getLogsRequest(query))
  useRetryOnReturn(hasFailed, () => dispatch(getLogsRequest({ ...query, isWaitedFor: false })))
  const isOverdue = useIsOverdue(useSelector(getIsDayKnown) ? undefined : day)
  if (!hasFailed && !isOverdue) return null
  return <LoadFailure onRetry={retry} style={style} text="app.logs.log.notLoaded" />
}
