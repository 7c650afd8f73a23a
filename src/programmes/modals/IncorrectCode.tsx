import { LocalisedText } from '@/ui/text/LocalisedText'
import { ProblemMessage } from './ProblemMessage'

const TEXTS = 'app.programmes.inviteCodeModal.incorrect'

const anotherAttempt = { text: `${TEXTS}.description`, button: `${TEXTS}.tryAgain` } as const
const lastAttempt = {
  text: `${TEXTS}.maxAttempt`,
  contact: `${TEXTS}.contact_html`,
  button: `${TEXTS}.return`,
} as const

type Props = { remainingAttempts: boolean; onDismiss: () => void }

export function IncorrectCode({ remainingAttempts, onDismiss }: Props) {
  const { text, ...message } = remainingAttempts ? anotherAttempt : lastAttempt
  return (
    <ProblemMessage
      {...message}
      onPress={onDismiss}
      testID="IncorrectInviteCodeModal"
      title={`${TEXTS}.title`}
    >
      <LocalisedText translationKey={text} typography="description" textAlign="center" />
    </ProblemMessage>
  )
}
