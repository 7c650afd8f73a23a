import { useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { getTemperatureWarningMessages } from '../../../log/draftSelectors'
import { ReadingWarning } from '../../components/ReadingWarning'
import { isLowTemperature } from '../temperatureData'

export function DangerousTemperatureModal() {
  const { frame, close } = useQueuedModal('DANGEROUS_TEMPERATURE_MODAL')
  const warnings = useSelector(getTemperatureWarningMessages)

  return (
    <ReadingWarning
      {...frame}
      form="logTemperature"
      isHigh={!isLowTemperature(warnings[0]?.value, warnings[0]?.unit)}
      onUnderstood={close}
      warnings={warnings}
    />
  )
}
