import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

const texts = 'app.mycare.deleteAppointmentModal'

type Props = ModalFrame & { onDeleteAppointment: () => void }

export const DeleteAppointmentModal = ({ onDeleteAppointment, ...frame }: Props) => (
  <ConfirmModal
    {...frame}
    isWarning
    title={`${texts}.title`}
    description={`${texts}.description`}
    confirmText={`${texts}.delete`}
    onConfirm={onDeleteAppointment}
    cancelText={`${texts}.cancel`}
  />
)
