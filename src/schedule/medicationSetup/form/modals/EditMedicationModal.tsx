import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { MedicationQuestionProps } from './types'

type Props = MedicationQuestionProps & {
  onPress: () => void
  logged?: boolean
  loggedToday?: boolean
}

export const EditMedicationModal = (props: Props) => (
  <ConfirmModal
    isModalVisible={props.isModalVisible}
    title="app.mycare.editMedicationModal.title"
    titleTypography="descriptionSemiBold"
    description={
      props.logged && !props.loggedToday
        ? 'app.mycare.editMedicationModal.pastDosesUnaffected'
        : 'app.mycare.editMedicationModal.allDosesAffected'
    }
    options={{ name: props.medicationName }}
    confirmText="app.mycare.editMedicationModal.edit"
    confirmTestID="saveNewEditsButton"
    onConfirm={props.onPress}
    cancelText="app.mycare.editMedicationModal.cancel"
    onCancel={() => props.setIsModalVisible(false)}
    onModalHide={props.onModalHide}
  />
)
