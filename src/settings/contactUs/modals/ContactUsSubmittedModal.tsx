import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { MessageModal } from '@/ui/modal/MessageModal'
import { LocalisedText } from '@/ui/text/LocalisedText'

const texts = 'app.contactUs.submittedModal'

export function ContactUsSubmittedModal() {
  const { frame, close } = useQueuedModal('CONTACT_US_SUBMITTED_MODAL')

  return (
    <MessageModal
      {...frame}
      title={`${texts}.title`}
      paragraphs={[`${texts}.textMain`]}
      button={{ title: `${texts}.finish`, onPress: close }}
    >
      <LocalisedText
        translationKey={`${texts}.textSecondary`}
        typography="description"
        color="primary_blueOpaque"
      />
    </MessageModal>
  )
}
