import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getFitBitAccessEnabled } from '@/core/permissions/selectors'
import {
  getAllSteps,
  getAreStepsKnown,
  getFitbitSteps,
  getManualSteps,
  getPlatformServiceSteps,
} from '../../../log/selectors'
import { fitBitDisplayName, nativeHealthKitDisplayName } from '../../../steps/providerNames'
import { useStepsEntry } from '../useStepsEntry'
import { LogStepActivity } from './LogStepActivity'

export function LogStepActivityContainer() {
  useScreenTracking('LogManualStep')
  const entry = useStepsEntry()
  const areKnown = useSelector(getAreStepsKnown)

  const ifKnown = (steps: number) => (areKnown ? steps : undefined)
  const phone = {
    provider: nativeHealthKitDisplayName,
    steps: ifKnown(useSelector(getPlatformServiceSteps)),
  }
  const fitbit = { provider: fitBitDisplayName, steps: ifKnown(useSelector(getFitbitSteps)) }

  return (
    <LogStepActivity
      {...entry}
      counted={useSelector(getFitBitAccessEnabled) ? [phone, fitbit] : [phone]}
      recorded={ifKnown(useSelector(getManualSteps))}
      total={ifKnown(useSelector(getAllSteps))}
    />
  )
}
