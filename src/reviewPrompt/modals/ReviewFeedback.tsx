import { useState } from 'react'

import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { vrem } from '@/ui/theme/units'

type Props = { isSending: boolean; onSubmit: (feedback: string) => void }

export function ReviewFeedback({ isSending, onSubmit }: Props) {
  const [feedback, setFeedback] = useState('')

  return (
    <>
      <ModalBody>
        <LocalisedText
          translationKey="app.common.inAppReviewFeedback.title_html"
          typography="h2"
          role="heading"
          textAlign="center"
          marginBottom={vrem(12)}
        />
        <LocalisedText
          translationKey="app.common.inAppReviewFeedback.body"
          typography="description"
          textAlign="center"
        />
      </ModalBody>
      <CustomTextInput
        autoCapitalize="sentences"
        maxInputHeightThreshold={vrem(160)}
        multiline
        multilineBaseHeight={vrem(90)}
        onChangeText={setFeedback}
        placeholder="app.common.inAppReviewFeedback.feedbackPlaceholder"
        testID="reviewFeedback"
        value={feedback}
      />
      <ModalButtons
        button={{
          title: 'app.common.inAppReview.submit',
          isActive: !isSending && feedback.trim() !== '',
          onPress: () => onSubmit(feedback),
          testID: 'submitReviewFeedbackButton',
        }}
      />
    </>
  )
}
