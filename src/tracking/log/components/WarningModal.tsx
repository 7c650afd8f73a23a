import { StyleSheet } from 'react-native'

import { CustomModal } from '@/ui/modal/CustomModal'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { WarningNotice } from './WarningNotice'
import type { WarningNoticeProps } from './WarningNotice'

export type WarningModalProps = WarningNoticeProps & {
  isModalVisible: boolean
  onClose: () => void
  onModalHide?: () => void
}

export const WarningModal = ({
  isModalVisible,
  onClose,
  onModalHide,
  ...notice
}: WarningModalProps) => (
  <CustomModal
    containerStyle={styles.card}
    isModalVisible={isModalVisible}
    onClosePress={onClose}
    onModalHide={onModalHide}
    shouldAvoidKeyboard
    withCloseButton
  >
    <WarningNotice {...notice} />
  </CustomModal>
)

const styles = StyleSheet.create({ card: { paddingTop: rem(50), paddingBottom: Spacing.xxl } })
