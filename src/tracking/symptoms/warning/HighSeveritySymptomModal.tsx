import { useSelector } from 'react-redux'

import { getIsKelbrinResearchAccepted } from '@/accounts/user/selectors'
import { WarningModal } from '../../log/components/WarningModal'
import { getWarning } from '../../log/promptSelectors'
import { KelbrinNote } from './KelbrinNote'

const MODAL = 'HIGH_SEVERITY_SYMPTOM_MODAL'

export function HighSeveritySymptomModal() {
  const warning = useSelector(getWarning(MODAL))
  const isResearchAccepted = useSelector(getIsKelbrinResearchAccepted)
  return (
    <WarningModal
      modal={MODAL}
      titleOf={({ isSaved }) =>
        `app.logs.logSymptom.highSeverityModal.title${isSaved ? '' : 'Unsaved'}_html`
      }
    >
      <KelbrinNote isVisible={isResearchAccepted && warning?.form === 'logSymptomModal'} />
    </WarningModal>
  )
}
