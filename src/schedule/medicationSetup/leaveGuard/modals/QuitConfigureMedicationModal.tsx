import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { setPendingMove } from '../actions'
import type { LeaveGuardState } from '../reducer'

const getPendingMove = ({ leaveGuard }: { leaveGuard: LeaveGuardState }) => leaveGuard.pendingMove

export function QuitConfigureMedicationModal() {
  const dispatch = useDispatch()
  const move = useSelector(getPendingMove)

  function close() {
    dispatch(setPendingMove(null))
    dispatch(closeModal('QUIT_CONFIGURE_MEDICATION_MODAL'))
  }
  function leave() {
    // The move may stay in the schedule's stack, where the way back would lead into the wizard.
    globalNavigate(Route.DailySchedule)
    move?.()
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
