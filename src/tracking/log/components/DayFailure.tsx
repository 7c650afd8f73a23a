import type { StyleProp, ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import type { CalendarDate } from '@/core/time/dates'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { getLogsRequest } from '../requests'

type Props = { day: CalendarDate; style?: StyleProp<ViewStyle> }

/** A list emptied by a failed fetch would pass for a lost log, which is then entered twice. */
export function DayFailure({ day, style }: Props) {
  const dispatch = useDispatch()
  if (!useHasFailed(getLogsRequest)) return null
  return (
    <LoadFailure
      onRetry={() => dispatch(getLogsRequest({ startDate: day, endDate: day }))}
      style={style}
      text="app.logs.log.notLoaded"
    />
  )
}
