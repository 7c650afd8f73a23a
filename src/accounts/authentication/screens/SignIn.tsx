import { yupResolver } from '@hookform/resolvers/yup'
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { Keyboard, StyleSheet, View } from 'react-native'

import { HostChooserEntry } from '@/core/config/components/HostChooserEntry'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Form } from '@/ui/form/Form'
import { FormEmailInput } from '@/ui/inputs/FormEmailInput'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { Logo } from '@/ui/pictures/Logo'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'
import { signInValidationSchema } from '../validation/signInValidationSchema'

type Credentials = { email: string; password: string }
type Props = {
  /** Until a new password is set with it; the one typed here is then wrong. */
  hasResetCode: boolean
  onSubmit: (credentials: Credentials) => void
  /** Called with the address typed so far. */
  onForgotPassword: (email: string) => void
  onSignUp: () => void
}

/** Where a returning user gives the e-mail address and the password. */
export function SignIn({ hasResetCode, onSubmit, onForgotPassword, onSignUp }: Props) {
  const form = useForm<Credentials>({
    defaultValues: { email: '', password: '' },
    mode: 'all',
    resolver: yupResolver(signInValidationSchema),
  })
  const { resetField } = form
  useEffect(() => {
    if (!hasResetCode) resetField('password')
  }, [hasResetCode, resetField])
  const submit = form.handleSubmit((credentials) => {
    Keyboard.dismiss()
    onSubmit(credentials)
  })

  return (
    <ScreenContainer
      backgroundColor="background_plum_1"
      contentWrapperType="KeyboardAwareScrollView"
      containerStyles={styles.content}
    >
      <View style={styles.heading}>
        <HostChooserEntry>
          <Logo size={vrem(100)} />
        </HostChooserEntry>
        <LocalisedText translationKey="app.login.signIn.title" typography="h1" role="heading" />
      </View>
      <Form form={form} testID="loginScreen">
        <FormEmailInput
          name="email"
          testID="emailSignin"
          inputName="app.login.signIn.email.name"
          placeholder="app.login.signIn.email.placeholder"
          autoComplete="username"
          textContentType="username"
        />
        <FormTextInput
          name="password"
          testID="passwordSignin"
          rightButtonTestID="signup"
          inputName="app.login.signIn.password.name"
          placeholder="app.login.signIn.password.placeholder"
          autoComplete="current-password"
          autoCorrect={false}
          onSubmitEditing={submit}
          secureTextEntry
          textContentType="password"
        />
        <TextLink
          onPress={() => onForgotPassword(form.getValues('email'))}
          title="app.login.signIn.forgotPassword"
          typography="smallHyperlink"
          style={styles.forgotPassword}
        />
        <PrimaryButton
          isActive={form.formState.isValid}
          onPress={submit}
          testID="signInButton"
          title="app.login.signIn.signIn"
        />
        <TextLink
          onPress={onSignUp}
          testID="signUpButton"
          title="app.login.signIn.signUp"
          typography="hyperlinkBold"
          style={styles.signUp}
        />
      </Form>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: vrem(30) },
  forgotPassword: { alignSelf: 'flex-start', marginTop: VerticalSpacing.xs },
  signUp: { marginTop: VerticalSpacing.m },
  heading: { alignItems: 'center', gap: vrem(10) },
})
