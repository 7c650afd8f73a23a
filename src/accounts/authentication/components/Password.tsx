import { useEffect, useState } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { PasswordPopup } from './PasswordPopup'

// The phone proposes a strong password by this.
const passwordRules = 'minlength: 8; required: lower; required: upper; required: digit;'

const hints = {
  autoComplete: 'new-password',
  autoCorrect: false,
  passwordRules,
  secureTextEntry: true,
  textContentType: 'newPassword',
} as const

type Props = {
  passwordInputName: TranslationKey
  passwordPlaceholderName: TranslationKey
  confirmPasswordInputName: TranslationKey
  confirmPasswordPlaceholderName: TranslationKey
  /** Submits the form from the keyboard. */
  onSubmit: () => void
}

/** The fields `password` and `confirmPassword` of the form around it, for a password to choose. */
export function Password(props: Props) {
  const { trigger } = useFormContext()
  const password: string = useWatch({ name: 'password' })
  const [isFocused, setIsFocused] = useState(false)
  const [isTouched, setIsTouched] = useState(false)

  useEffect(() => {
    // Whether the two agree is told under the second field, whichever of them changed.
    trigger('confirmPassword')
  }, [password, trigger])

  return (
    <>
      <View style={styles.raised}>
        <FormTextInput
          {...hints}
          name="password"
          testID="password"
          inputName={props.passwordInputName}
          placeholder={props.passwordPlaceholderName}
          onBlurEffect={() => setIsFocused(false)}
          onChangeEffect={() => setIsTouched(true)}
          onFocus={() => setIsFocused(true)}
        />
        {isFocused && <PasswordPopup isUntouched={!isTouched} password={password} />}
      </View>
      <FormTextInput
        {...hints}
        name="confirmPassword"
        testID="confirmPassword"
        inputName={props.confirmPasswordInputName}
        placeholder={props.confirmPasswordPlaceholderName}
        onSubmitEditing={props.onSubmit}
      />
    </>
  )
}

const styles = StyleSheet.create({ raised: { zIndex: 1 } })
