import { MessageModal } from '@/ui/modal/MessageModal'
import type { ModalFrame } from '@/ui/modal/useModal'
import { SleepPicture } from '@/ui/pictures/SleepPicture'

const texts = 'app.logs.logSleep.struggleModal'

export type OfferAnswer = 'accepted' | 'declined' | 'dismissed'

type Props = ModalFrame & { onAnswer: (answer: OfferAnswer) => void }

export const SleepCourseOffer = ({ onAnswer, ...frame }: Props) => (
  <MessageModal
    {...frame}
    Picture={SleepPicture}
    title={`${texts}.title`}
    paragraphs={[`${texts}.description_html`]}
    button={{ title: `${texts}.yes`, onPress: () => onAnswer('accepted') }}
    link={{ title: `${texts}.no`, onPress: () => onAnswer('declined') }}
    onClosePress={() => onAnswer('dismissed')}
    withCloseButton={false}
  />
)
