import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { submitFeedbackRequest } from '@/settings/feedback/requests'
import { getSuggestLogEntry } from '@/settings/feedback/selectors'
import { useTimeout } from '@/ui/hooks/useTimeout'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { SuggestionForm } from './SuggestionForm'

const THANKS_TIME = 6000

/** Lets the user suggest a symptom or an activity that the list lacks. */
export function AddLogEntryModal() {
  const dispatch = useDispatch()
  const { frame, close } = useQueuedModal('ADD_LOG_ENTRY_MODAL')
  const [kind] = useState(useSelector(getSuggestLogEntry) ?? 'symptom')
  const [stage, setStage] = useState<'writing' | 'sending' | 'sent'>('writing')
  const isSent = stage === 'sent'
  const texts =
    `app.logs.addNewLogEntryModal.${kind}.${isSent ? 'requestSubmitted' : 'content'}` as const

  useTimeout(close, THANKS_TIME, isSent)

  const send = (text: string) => {
    const onEnd = (hasArrived: boolean) => setStage(hasArrived ? 'sent' : 'writing')
    setStage('sending')
    dispatch(submitFeedbackRequest({ feedbackValue: `New ${kind} request: ${text}`, onEnd }))
  }

  return (
    <CustomModal {...frame} shouldAvoidKeyboard withCloseButton>
      <ModalBody>
        <LocalisedText translationKey={`${texts}.title`} role="heading" typography="h2" />
        <LocalisedText
          translationKey={`${texts}.text`}
          marginTop={Spacing.m}
          typography="description"
        />
      </ModalBody>
      {!isSent && (
        <SuggestionForm
          isSending={stage === 'sending'}
          kind={kind}
          onCancel={close}
          onSubmit={send}
        />
      )}
    </CustomModal>
  )
}
