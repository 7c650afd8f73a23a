import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { submitFeedbackRequest } from '@/settings/feedback/requests'

/** Sends one message to the team. It counts as sent once it has arrived, and not before. */
export function useMessageToTeam(message: string) {
  const dispatch = useDispatch()
  const [status, setStatus] = useState<'unsent' | 'onItsWay' | 'sent'>('unsent')

  function send() {
    setStatus('onItsWay')
    dispatch(
      submitFeedbackRequest({
        feedbackValue: `Chatbot: ${message}`,
        onEnd: (hasArrived) => setStatus(hasArrived ? 'sent' : 'unsent'),
      }),
    )
  }

  return { send, canSend: message !== '' && status === 'unsent', isMessageSent: status === 'sent' }
}
