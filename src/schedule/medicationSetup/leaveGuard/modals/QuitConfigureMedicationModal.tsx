import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { resetCurrentFlow, resetPendingRoute } from '@/core/navigation/flow/actions'
import { getPendingRoute } from '@/core/navigation/flow/selectors'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'

export function QuitConfigureMedicationModal() {
  const dispatch = useDispatch()
  const pendingRoute = useSelector(getPendingRoute)

  function close() {
    dispatch(resetPendingRoute())
    dispatch(closeModal('QUIT_CONFIGURE_MEDICATION_MODAL'))
  }
  function leave() {
    if (typeof pendingRoute === 'function') pendingRoute()
    else if (pendingRoute) globalNavigate(pendingRoute)
    dispatch(resetCurrentFlow())
    close()
  }

  return (
    <ConfirmModal
      isModalVisible
      title="app.mycare.addAsRequiredMedication.cancel.title"
      description="app.mycare.addAsRequiredMedication.cancel.body"
      confirmText="app.mycare.addMedication.quitConfigureMedicationModal.cancel"
      confirmTestID="QuitMedicationConfirm"
      onConfirm={leave}
      cancelText="app.mycare.addAsRequiredMedication.continue"
      onClosePress={close}
    />
  )
}
