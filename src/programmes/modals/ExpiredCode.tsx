import { useState } from 'react'

import { LocalisedText } from '@/ui/text/LocalisedText'
import type { NewCodeProgress } from '../types'
import { NewCodeForm } from './NewCodeForm'
import { NewCodeSent } from './NewCodeSent'
import { ProblemMessage } from './ProblemMessage'

type Props = {
  progress: NewCodeProgress
  onRequestNewCode: (email: string) => void
  onDismiss: () => void
}

/** Lets the user have a new code sent in place of one that has expired. */
export function ExpiredCode({ progress, onRequestNewCode, onDismiss }: Props) {
  const [asksForEmail, setAsksForEmail] = useState(false)

  if (progress === 'sent') return <NewCodeSent onDismiss={onDismiss} />
  if (asksForEmail)
    return <NewCodeForm isSending={progress === 'sending'} onSubmit={onRequestNewCode} />
  return (
    <ProblemMessage
      button="app.programmes.inviteCodeModal.expired.newCode"
      onPress={() => setAsksForEmail(true)}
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
}
