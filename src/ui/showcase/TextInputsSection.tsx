/*
 * Shows the text input in its variants, such as masked, secure, multiline, disabled and read only.
 * Each Example keeps its own text, so typing in one input leaves the others alone.
 */
import { useState } from 'react'

import { CustomTextInput } from '../inputs/CustomTextInput'
import { formatToAlphanumericWithSymbols } from '../inputs/formatters'
import type { CustomTextInputProps } from '../inputs/textInputProps'

/**
 * One position of the mask below, whose shape is that of 12/25. Without the g flag the expression
 * keeps no position between tests, so one object can serve all four digits.
 */
const digit = /\d/

/**
 * `value` only seeds the text, which is empty when none is given. The spread comes first so that
 * the state and its setter win over the same props from outside.
 */
function Example(props: CustomTextInputProps) {
  const [text, setText] = useState(props.value ?? '')
  return <CustomTextInput {...props} value={text} onChangeText={setText} />
}

export const TextInputsSection = () => (
  <>
    <Example
      inputName="app.login.signUp.fields.firstName.name"
      maxLength={4}
      placeholder="app.login.signUp.fields.firstName.placeholder"
      transform={formatToAlphanumericWithSymbols}
    />
    <Example
      inputName="app.login.signIn.password.name"
      placeholder="app.login.signIn.password.placeholder"
      secureTextEntry
      error="app.general.errors.password.required"
    />
    <Example
      inputName="app.login.signIn.email.name"
      accessibilityLabel="Date"
      mask={[digit, digit, '/', digit, digit]}
      inputMode="numeric"
    />
    <Example
      accessibilityLabel="Notes"
      infoLabel="0/500"
      maxInputHeightThreshold={300}
      multiline
      multilineBaseHeight={100}
      placeholder="app.common.inAppReviewFeedback.feedbackPlaceholder"
    />
    <Example accessibilityLabel="Red border" enableErrorHandling={false} error="x" value="Ann" />
    <Example inputName="app.login.signIn.email.name" disabled value="ann@example.org" />
    <Example accessibilityLabel="Read only" editable={false} value="Ann" />
  </>
)
