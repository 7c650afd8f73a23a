import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getDisableNotes } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { isShortNumber } from '@/ui/numberPicker/isShortNumber'
import { decrementActivityData, incrementActivityData, setActivityData } from '../../../log/actions'
import { getSelectedActivity } from '../../../log/draftSelectors'
import { getLogDate } from '../../../log/logDates'
import { getSelectedLogDate } from '../../../log/selectors'
import { toWholeNumber } from '../../wholeNumber'
import { useActivityLog } from '../useActivityLog'
import { LogActivity } from './LogActivity'

export function LogActivityContainer() {
  useScreenTracking('LogActivity')
  const dispatch = useDispatch()
  const { save } = useActivityLog()
  // The selected day follows the calendar past midnight; the form stays with the day that was chosen.
  const [day] = useState(useSelector(getSelectedLogDate))
  const activity = useSelector(getSelectedActivity)
  const hasDuration = isShortNumber(activity.duration)
  const duration = (hasDuration && toWholeNumber(activity.duration)) || activity.duration

  return (
    <LogActivity
      activity={activity}
      day={day}
      hasDuration={hasDuration}
      enableNotes={!useSelector(getDisableNotes).activity}
      minuteSteps={{
        increment: () => dispatch(incrementActivityData({ fieldName: 'duration' })),
        decrement: () => dispatch(decrementActivityData({ fieldName: 'duration' })),
      }}
      onChange={(change) => dispatch(setActivityData(change))}
      onLeaveMinutes={() =>
        dispatch(setActivityData({ fieldName: 'duration', fieldValue: duration }))
      }
      onSave={() => save({ duration, notes: activity.notes, date: getLogDate(day, activity.time) })}
    />
  )
}
