import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomTextInput } from '@/ui/inputs/CustomTextInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { vrem } from '@/ui/theme/units'

export function ReviewFeedback({ onSubmit }: { onSubmit: (feedback: string) => void }) {
  const [feedback, setFeedback] = useState('')

  return (
    <>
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
      <PrimaryButton
        externalStyles={styles.submit}
        isActive={feedback.trim() !== ''}
        onPress={() => onSubmit(feedback)}
        testID="submitReviewFeedbackButton"
        title="app.common.inAppReview.submit"
      />
    </>
  )
}

const styles = StyleSheet.create({ submit: { minWidth: '90%', marginTop: vrem(30) } })
