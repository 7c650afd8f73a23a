import type { StyleProp, ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'

import { useRetryOnReturn } from '@/core/navigation/useRetryOnReturn'
import { useHasFailed } from '@/core/requests/useHasFailed'
import type { CalendarDate } from '@/core/time/dates'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { getLogsRequest } from '../requests'

type Props = { day: CalendarDate; style?: StyleProp<ViewStyle> }

/** A list emptied by a failed fetch would pass for a lost log, which is then entered twice. */
export function DayFailure({ day, style }: Props) {
  const dispatch = useDispatch()
  const hasFailed = useHasFailed(getLogsRequest)
  const retry = () => void dispatch(getLogsRequest({ startDate: day, endDate: day }))
  useRetryOnReturn(hasFailed, retry)
  if (!hasFailed) return null
  return <LoadFailure onRetry={retry} style={style} text="app.logs.log.notLoaded" />
}
