import { LocalisedText } from '@/ui/text/LocalisedText'
import { ProblemMessage } from './ProblemMessage'

type Props = { programName: string; onDismiss: () => void }

export const ExpiredInvite = ({ programName, onDismiss }: Props) => (
  <ProblemMessage
    button="app.programmes.inviteCodeModal.inviteExpired.return"
    contact="app.programmes.inviteCodeModal.incorrect.contact_html"
    onPress={onDismiss}
    title="app.programmes.inviteCodeModal.inviteExpired.title"
  >
    <LocalisedText
      translationKey="app.programmes.inviteCodeModal.inviteExpired.description_html"
      options={{ programName }}
      typography="description"
      textAlign="center"
    />
  </ProblemMessage>
)
