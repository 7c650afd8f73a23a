import { CustomModal } from '@/ui/modal/CustomModal'
import type { ModalFrame } from '@/ui/modal/useModal'
import { modalContainer } from '@/ui/theme/containers'
import { WarningNotice } from './WarningNotice'
import type { WarningNoticeProps } from './WarningNotice'

export type WarningModalProps = WarningNoticeProps & ModalFrame

export const WarningModal = ({
  isModalVisible,
  setIsModalVisible,
  onModalHide,
  ...notice
}: WarningModalProps) => (
  <CustomModal
    {...{ isModalVisible, setIsModalVisible, onModalHide }}
    containerStyle={modalContainer.belowCloseButton}
    shouldAvoidKeyboard
    withCloseButton
  >
    <WarningNotice {...notice} />
  </CustomModal>
)
