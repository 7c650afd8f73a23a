import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'

import { CustomModal } from '@/ui/modal/CustomModal'
import { Spacing } from '@/ui/theme/spacing'

type Props = PropsWithChildren<{ onClose: () => void; testID: string }>

/** The frame of the modals in which a dose or an appointment is logged. */
export const LogModal = ({ onClose, testID, children }: Props) => (
  <CustomModal
    containerStyle={styles.card}
    isModalVisible
    onClosePress={onClose}
    shouldAvoidKeyboard
    testID={testID}
    withCloseButton
  >
    {children}
  </CustomModal>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.xl, paddingBottom: Spacing.l },
})
