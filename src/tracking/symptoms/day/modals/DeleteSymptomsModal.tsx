import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { clearLastLoggedSymptom } from '../../../log/actions'
import { getLogSymptomData } from '../../../log/draftSelectors'
import { getLastLoggedSymptom } from '../../../log/promptSelectors'
import { deleteLogRequest } from '../../../log/requests'

const texts = 'app.logs.symptomsLogsList'

/** Deletes a log, or discards one that has not been saved yet. */
export function DeleteSymptomsModal() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { frame, close } = useQueuedModal('DELETE_SYMPTOM_MODAL')
  const { logId, logTypeId, logTypeName, name } = useSelector(getLogSymptomData)
  const lastLogged = useSelector(getLastLoggedSymptom)

  const deleteLog = () => {
    trackEvent('submitDeleteSymptoms')
    if (lastLogged?.logTypeId === logTypeId) dispatch(clearLastLoggedSymptom())
    if (logId !== undefined) dispatch(deleteLogRequest({ logId }))
    close()
    requestAnimationFrame(() => globalNavigate(Route.LogSymptoms))
  }

  return (
    <ConfirmModal
      {...frame}
      cancelText={`${texts}.keepLog`}
      confirmText={`${texts}.deleteButton`}
      description={`${texts}.deleteDescription_html`}
      isWarning
      onConfirm={deleteLog}
      options={{ log: logTypeName ?? name }}
      title={`${texts}.deleteTitle`}
    >
      <LocalisedText
        translationKey={`${texts}.deleteDescription2`}

        typography="description"
      />
    </ConfirmModal>
  )
}
