import type { TranslationKey } from '@/i18n/types'
import type { MessageModalProps } from './MessageModal'
import { MessageModal } from './MessageModal'

type Props = Omit<MessageModalProps, 'paragraphs' | 'button' | 'link'> & {
  /** What follows from a yes. Children stand below it. */
  description?: TranslationKey
  confirmText: TranslationKey
  onConfirm: () => void
  confirmTestID?: string
  cancelText?: TranslationKey
  /** Where the cancel text means more than closing the modal does. */
  onCancel?: () => void
}

/** Asks before something is done that is not easily undone. */
export function ConfirmModal({
  description,
  confirmText,
  onConfirm,
  confirmTestID,
  cancelText,
  onCancel,
  ...modal
}: Props) {
  const close = () => {
    modal.setIsModalVisible?.(false)
    modal.onClosePress?.()
  }
  return (
    <MessageModal
      {...modal}
      button={{ title: confirmText, onPress: onConfirm, testID: confirmTestID }}
      link={{ title: cancelText, onPress: onCancel ?? close }}
      paragraphs={description && [description]}
      shouldAvoidKeyboard
    />
  )
}
