import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { useClosingWithoutRecord } from '@/core/modals/useClosingWithoutRecord'
import { WarningModal } from '../../log/components/WarningModal'
import { getSymptomWarningMessages } from '../../log/draftSelectors'

const texts = 'app.logs.logSymptom.highSeverityModal'
const MODAL = 'HIGH_SEVERITY_SYMPTOM_MODAL'

export function HighSeveritySymptomModal() {
  const dispatch = useDispatch()
  const warnings = useSelector(getSymptomWarningMessages)
  const hasWarnings = warnings.length > 0
  const close = () => dispatch(closeModal(MODAL))

  // The warnings go with the draft, which may have been emptied while the modal was waiting.
  useClosingWithoutRecord(MODAL, hasWarnings)
  if (!hasWarnings) return null

  return (
    <WarningModal
      isModalVisible
      onClose={close}
      onUnderstood={close}
      texts={texts}
      title={`${texts}.title_html`}
      titleOptions={{ grade: warnings[0].grade }}
      warnings={warnings}
    />
  )
}
