import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { MedicationQuestionProps } from './types'

type Props = Omit<MedicationQuestionProps, 'medicationName'> & { onPress: () => void }

export const EditCyclesModal = (props: Props) => (
  <ConfirmModal
    isModalVisible={props.isModalVisible}
    title="app.mycare.medicationScreen.modalText"
    titleTypography="descriptionSemiBold"
    confirmText="app.general.confirm"
    confirmTestID="saveNewEditsButton"
    onConfirm={props.onPress}
    cancelText="app.mycare.medicationScreen.closeText"
    onCancel={() => props.setIsModalVisible(false)}
    onModalHide={props.onModalHide}
  />
)
