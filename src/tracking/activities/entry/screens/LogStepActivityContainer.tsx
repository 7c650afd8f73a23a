import { useState } from 'react'
import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getFitBitAccessEnabled } from '@/core/permissions/selectors'
import { getLogDate } from '../../../log/logDates'
import {
  getAllSteps,
  getFitbitSteps,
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
  const [day] = useState(useSelector(getSelectedLogDate))
  const [text, setText] = useState(String(useSelector(getManualSteps)))
  const value = toWholeNumber(text)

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
      counted={useSelector(getFitBitAccessEnabled) ? [phone, fitbit] : [phone]}
      onChangeText={setText}
      onLeaveField={() => setText(value ?? text)}
      onSave={onSave}
      text={text}
      total={useSelector(getAllSteps)}
    />
  )
}
