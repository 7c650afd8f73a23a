import { ConfirmModal } from '@/ui/modal/ConfirmModal'

const texts = 'app.mycare.deleteAppointmentModal'

type Props = {
  isModalVisible: boolean
  setIsModalVisible: (isVisible: boolean) => void
  onDeleteAppointment: () => void
}

export const DeleteAppointmentModal = (props: Props) => (
  <ConfirmModal
    isModalVisible={props.isModalVisible}
    title={`${texts}.title`}
    description={`${texts}.description`}
    confirmText={`${texts}.delete`}
    onConfirm={props.onDeleteAppointment}
    cancelText={`${texts}.cancel`}
    onCancel={() => props.setIsModalVisible(false)}
  />
)
