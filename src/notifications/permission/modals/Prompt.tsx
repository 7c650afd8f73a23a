import type { PrimaryButtonProps } from '@/ui/buttons/PrimaryButton'
import type { MessageModalProps } from '@/ui/modal/MessageModal'
import { MessageModal } from '@/ui/modal/MessageModal'

type Props = Pick<MessageModalProps, 'Picture' | 'title' | 'paragraphs'> & {
  confirm: PrimaryButtonProps
  /** Without it, the prompt has no way out but its button. */
  skip?: { onPress: () => void; testID?: string }
}

/** Asks for something that reminders need of the phone. */
export const Prompt = ({ confirm, skip, ...message }: Props) => (
  <MessageModal
    {...message}
    button={confirm}
    isCentred
    isModalVisible
    link={skip && { ...skip, title: 'app.general.skip' }}
    onClosePress={skip?.onPress}
    titleTypography="h2"
    withCloseButton={!!skip}
  />
)
