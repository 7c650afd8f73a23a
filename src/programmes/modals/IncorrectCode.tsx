import { LocalisedText } from '@/ui/text/LocalisedText'
import { ProblemMessage } from './ProblemMessage'

type Props = { remainingAttempts: boolean; onDismiss: () => void }

export const IncorrectCode = ({ remainingAttempts, onDismiss }: Props) =>
  remainingAttempts ? (
    <ProblemMessage
      button="app.programmes.inviteCodeModal.incorrect.tryAgain"
      onPress={onDismiss}
      testID="IncorrectInviteCodeModal"
      title="app.programmes.inviteCodeModal.incorrect.title"
    >
      <LocalisedText
        translationKey="app.programmes.inviteCodeModal.incorrect.description"
        typography="description"
        textAlign="center"
      />
    </ProblemMessage>
  ) : (
    <ProblemMessage
      button="app.programmes.inviteCodeModal.incorrect.return"
      contact="app.programmes.inviteCodeModal.incorrect.contact_html"
      onPress={onDismiss}
      testID="IncorrectInviteCodeModal"
      title="app.programmes.inviteCodeModal.incorrect.title"
    >
      <LocalisedText
        translationKey="app.programmes.inviteCodeModal.incorrect.maxAttempt"
        typography="description"
        textAlign="center"
      />
    </ProblemMessage>
  )
