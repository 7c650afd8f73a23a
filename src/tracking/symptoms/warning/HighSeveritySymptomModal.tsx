import { useSelector } from 'react-redux'

import { useClosingWithoutRecord } from '@/core/modals/useClosingWithoutRecord'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { WarningModal } from '../../log/components/WarningModal'
import { getSymptomWarningMessages } from '../../log/draftSelectors'

const texts = 'app.logs.logSymptom.highSeverityModal'
const MODAL = 'HIGH_SEVERITY_SYMPTOM_MODAL'

export function HighSeveritySymptomModal() {
  const { frame, close } = useQueuedModal(MODAL)
  const warnings = useSelector(getSymptomWarningMessages)
  const hasWarnings = warnings.length > 0

  // The warnings go with the draft, which may have been emptied while the modal was waiting.
  useClosingWithoutRecord(MODAL, hasWarnings)
  if (!hasWarnings) return null

  return (
    <WarningModal
      {...frame}
      onUnderstood={close}
      texts={texts}
      title={`${texts}.title_html`}
      titleOptions={{ grade: warnings[0].grade }}
      warnings={warnings}
    />
  )
}
