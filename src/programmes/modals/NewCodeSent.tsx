import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { MailCodePicture } from '@/ui/pictures/MailCodePicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { ProblemMessage } from './ProblemMessage'

export function NewCodeSent({ onDismiss }: { onDismiss: () => void }) {
  useTrackedShowing('NewProgramCodePopup')

  return (
    <ProblemMessage
      button="app.programmes.inviteCodeModal.expired.codeSubmitted.return"
      contact="app.programmes.inviteCodeModal.expired.codeSubmitted.contact_html"
      onPress={onDismiss}
      title="app.programmes.inviteCodeModal.expired.codeSubmitted.title"
    >
      <MailCodePicture size={rem(90)} />
      <LocalisedText
        translationKey="app.programmes.inviteCodeModal.expired.codeSubmitted.description"
        typography="description"
        textAlign="center"
      />
    </ProblemMessage>
  )
}
