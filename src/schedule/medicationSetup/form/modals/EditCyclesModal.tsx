import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import type { ModalFrame } from '@/ui/modal/useModal'

type Props = ModalFrame & { onPress: () => void }

export const EditCyclesModal = ({ onPress, ...frame }: Props) => (
  <ConfirmModal
    {...frame}
    title="app.mycare.medicationScreen.modalText"
    titleTypography="descriptionSemiBold"
    confirmText="app.general.confirm"
    confirmTestID="saveNewEditsButton"
    onConfirm={onPress}
    cancelText="app.mycare.medicationScreen.closeText"
  />
)
