import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { MedicationQuestionProps } from './types'

type Props = MedicationQuestionProps & { onCompleteMedication: () => void }

export const CompleteMedicationModal = (props: Props) => (
  <ConfirmModal
    isModalVisible={props.isModalVisible}
    title="app.mycare.completeMedicationModal.title"
    titleTypography="h1"
    description="app.mycare.completeMedicationModal.description"
    options={{ name: props.medicationName }}
    confirmText="app.mycare.completeMedicationModal.complete"
    onConfirm={props.onCompleteMedication}
    onCancel={() => props.setIsModalVisible(false)}
    onModalHide={props.onModalHide}
  />
)
