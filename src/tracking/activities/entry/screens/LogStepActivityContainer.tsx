import { useState } from 'react'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getFitBitAccessEnabled } from '@/core/permissions/selectors'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { getLogDate } from '../../../log/logDates'
import { getLogsRequest } from '../../../log/requests'
import {
  getAllSteps,
  getFitbitSteps,
  getIsDayKnown,
  getManualSteps,
  getPlatformServiceSteps,
  getSelectedLogDate,
} from '../../../log/selectors'
import { fitBitDisplayName, nativeHealthKitDisplayName } from '../../../steps/providerNames'
import { toWholeNumber } from '../../wholeNumber'
import { useActivityLog } from '../useActivityLog'
import { LogStepActivity } from './LogStepActivity'

export function LogStepActivityContainer() {
  useScreenTracking('LogManualStep')
  const { save, refuse } = useActivityLog()
  // What was typed before midnight belongs to the day that has ended.
  const selectedDay = useSelector(getSelectedLogDate)
  const [day] = useState(selectedDay)
  const isDayKnown = useSelector(getIsDayKnown)
  const recorded = useSelector(getManualSteps)

  const hasFailed = useHasFailed(getLogsRequest)

  // The figure that is saved replaces the recorded one, which must be known for that.
  const isUpToDate = isDayKnown && !hasFailed && day === selectedDay
  const [typed, setTyped] = useState<string>()
  const text = typed ?? (isUpToDate ? String(recorded ?? '') : undefined)
  const value = toWholeNumber(text ?? '')

  const phone = {
    provider: nativeHealthKitDisplayName,
    steps: useSelector(getPlatformServiceSteps),
  }
  const fitbit = { provider: fitBitDisplayName, steps: useSelector(getFitbitSteps) }

  function onSave() {
    const date = getLogDate(day)
    if (value === undefined) refuse()
    else save({ value, date })
  }

  return (
    <LogStepActivity
      canSave={typed !== undefined || (isUpToDate && recorded !== undefined)}
      counted={useSelector(getFitBitAccessEnabled) ? [phone, fitbit] : [phone]}
      onChangeText={setTyped}
      onLeaveField={() => setTyped(typed && (value ?? typed))}
      onSave={onSave}
      text={text}
      recorded={recorded}
      day={day}
      total={useSelector(getAllSteps)}
    />
  )
}
