import { useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { WarningNote } from '../../../log/components/WarningNote'
import { getTemperatureWarningMessages } from '../../../log/draftSelectors'
import { ReadingWarning } from '../../components/ReadingWarning'
import { isLowTemperature } from '../temperatureData'

export function DangerousTemperatureModal() {
  const { frame, close } = useQueuedModal('DANGEROUS_TEMPERATURE_MODAL')
  const warnings = useSelector(getTemperatureWarningMessages)

  return (
    <ReadingWarning
      form="logTemperature"
      isHigh={!isLowTemperature(warnings[0]?.value, warnings[0]?.unit)}
      isVisible={frame.isModalVisible}
      onClose={close}
      onHidden={frame.onModalHide}
      onUnderstood={close}
    >
      {warnings.map((warning, place) => (
        <WarningNote
          key={place}
          ownText="app.logs.logTemperature.highSeverityModal.moreInfo"
          warning={warning}
        />
      ))}
    </ReadingWarning>
  )
}
