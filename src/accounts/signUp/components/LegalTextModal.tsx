import { StyleSheet } from 'react-native'

import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { LegalText } from '../../legalTexts/LegalText'
import type { LegalTextName } from '../../legalTexts/legalTexts'

type Props = {
  text: LegalTextName
  onClose: () => void
  /** Only there for a text that is agreed to in this modal. */
  onAccept?: () => void
}

/** Shows a text that a new user has to agree to. */
export const LegalTextModal = ({ text, onClose, onAccept }: Props) => (
  <CustomModal containerStyle={styles.card} isModalVisible onClosePress={onClose} withCloseButton>
    <LegalText Page={ModalBody} name={text} onAcceptPress={onAccept} />
  </CustomModal>
)

const styles = StyleSheet.create({ card: { height: '85%' } })
