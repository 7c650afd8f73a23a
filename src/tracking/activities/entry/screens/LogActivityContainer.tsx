import type { UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'

import { getDisableNotes } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { isShortNumber } from '@/ui/numberPicker/isShortNumber'
import { decrementActivityData, incrementActivityData, setActivityData } from '../../../log/actions'
import { getSelectedActivity } from '../../../log/draftSelectors'
import type { Figure } from '../../../log/types'
import { useLogTime } from '../../../log/useLogTime'
import { toWholeNumber } from '../../wholeNumber'
import { useActivityLog } from '../useActivityLog'
import { LogActivity } from './LogActivity'

const minutesOf = (fieldValue: Figure) => setActivityData({ fieldName: 'duration', fieldValue })

export function LogActivityContainer() {
  useScreenTracking('LogActivity')
  const dispatch = useDispatch()
  const { save } = useActivityLog()
  const logTime = useLogTime()
  const activity = useSelector(getSelectedActivity)
  const hasDuration = isShortNumber(activity.duration)
  const duration = (hasDuration && toWholeNumber(activity.duration)) || activity.duration

  const enter = (change: UnknownAction) => {
    logTime.onEntry()
    dispatch(change)
  }

  return (
    <LogActivity
      activity={activity}
      hasDuration={hasDuration}
      enableNotes={!useSelector(getDisableNotes).activity}
      logTime={logTime}
      minuteSteps={{
        increment: () => enter(incrementActivityData({ fieldName: 'duration' })),
        decrement: () => enter(decrementActivityData({ fieldName: 'duration' })),
      }}
      onLeaveMinutes={() => dispatch(minutesOf(duration))}
      onMinutesChange={(typed) => enter(minutesOf(typed))}
      onNotesChange={(fieldValue) => dispatch(setActivityData({ fieldName: 'notes', fieldValue }))}
      onSave={() => save({ duration, notes: activity.notes, date: logTime.take() })}
    />
  )
}
