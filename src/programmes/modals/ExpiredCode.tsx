import { useState } from 'react'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { NewCodeForm } from './NewCodeForm'
import { NewCodeSent } from './NewCodeSent'
import { ProblemMessage } from './ProblemMessage'

type Step = 'explain' | 'askForEmail' | 'sent'
type Props = { onRequestNewCode: (email: string) => void; onDismiss: () => void }

/** Lets the user have a new code sent in place of one that has expired. */
export function ExpiredCode({ onRequestNewCode, onDismiss }: Props) {
  const [step, setStep] = useState<Step>('explain')
  const requestNewCode = (email: string) => {
    onRequestNewCode(email)
    setStep('sent')
  }

  switch (step) {
    case 'explain':
      return (
        <ProblemMessage
          button="app.programmes.inviteCodeModal.expired.newCode"
          onPress={() => setStep('askForEmail')}
          testID="ExpiredInviteCodeModal"
          title="app.programmes.inviteCodeModal.expired.title"
        >
          <LocalisedText
            translationKey="app.programmes.inviteCodeModal.expired.info"
            typography="description"
            textAlign="center"
          />
        </ProblemMessage>
      )
    case 'askForEmail':
      return <NewCodeForm onSubmit={requestNewCode} />
    case 'sent':
      return <NewCodeSent onDismiss={onDismiss} />
  }
}
