import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { MedicationQuestionProps } from './types'

type Props = MedicationQuestionProps & { onDeleteMedication: () => void }

export const DeleteMedicationModal = (props: Props) => (
  <ConfirmModal
    isModalVisible={props.isModalVisible}
    title="app.mycare.deleteMedicationModal.title"
    titleTypography="h1"
    description="app.mycare.deleteMedicationModal.description_html"
    options={{ name: props.medicationName }}
    confirmText="app.mycare.deleteMedicationModal.delete"
    onConfirm={props.onDeleteMedication}
    cancelText="app.mycare.deleteMedicationModal.cancel"
    onCancel={() => props.setIsModalVisible(false)}
    onModalHide={props.onModalHide}
  />
)
