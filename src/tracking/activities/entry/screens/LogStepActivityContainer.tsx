import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getFitBitAccessEnabled } from '@/core/permissions/selectors'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { formatCalendarDate } from '@/core/time/dates'
import { setShownLogDate } from '../../../log/actions'
import { getLogsRequest } from '../../../log/requests'
import {
  getAllSteps,
  getFitbitSteps,
  getIsDayKnown,
  getManualSteps,
  getPlatformServiceSteps,
  getShownLogDate,
} from '../../../log/selectors'
import { useLogTime } from '../../../log/useLogTime'
import { fitBitDisplayName, nativeHealthKitDisplayName } from '../../../steps/providerNames'
import { toWholeNumber } from '../../wholeNumber'
import { useActivityLog } from '../useActivityLog'
import { LogStepActivity } from './LogStepActivity'

export function LogStepActivityContainer() {
  useScreenTracking('LogManualStep')
  const { save, refuse } = useActivityLog()
  const dispatch = useDispatch()
  const logTime = useLogTime()
  const day = formatCalendarDate(logTime.time)
  const shownDay = useSelector(getShownLogDate)
  const isDayKnown = useSelector(getIsDayKnown)
  const recorded = useSelector(getManualSteps)

  const hasFailed = useHasFailed(getLogsRequest)

  // The figure that is saved replaces the recorded one, which must be known for that.
  const isUpToDate = isDayKnown && !hasFailed && day === shownDay
  const [typed, setTyped] = useState<string>()
  const type = (entered: string) => {
    logTime.onEntry()
    setTyped(entered)
  }
  const text = typed ?? (isUpToDate ? String(recorded ?? '') : undefined)
  const value = toWholeNumber(text ?? '')

  const phone = {
    provider: nativeHealthKitDisplayName,
    steps: useSelector(getPlatformServiceSteps),
  }
  const fitbit = { provider: fitBitDisplayName, steps: useSelector(getFitbitSteps) }

  // Midnight and a later return lead Track to today, but this form needs the figures of its own day.
  useFocusEffect(
    useCallback(() => {
      if (day !== shownDay) dispatch(setShownLogDate({ shownDate: day }))
    }, [day, dispatch, shownDay]),
  )

  function onSave() {
    if (value === undefined) refuse()
    else save({ value, date: logTime.take() })
  }

  return (
    <LogStepActivity
      canSave={typed !== undefined || (isUpToDate && recorded !== undefined)}
      counted={useSelector(getFitBitAccessEnabled) ? [phone, fitbit] : [phone]}
      onChangeText={type}
      onLeaveField={() => typed !== undefined && setTyped(value ?? typed)}
      onSave={onSave}
      text={text}
      recorded={recorded}
      day={day}
      total={useSelector(getAllSteps)}
    />
  )
}
