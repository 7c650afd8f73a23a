import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { Keyboard, StyleSheet, View } from 'react-native'

import { LinearGradient } from '@/platform/gradient'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Form } from '@/ui/form/Form'
import { FormEmailInput } from '@/ui/inputs/FormEmailInput'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { FieldsScroll } from '@/ui/scroll/FieldsScroll'
import { ScrollWithHint } from '@/ui/scroll/ScrollWithHint'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { Password } from '../../authentication/components/Password'
import { CHECKLIST_ROOM } from '../../authentication/components/PasswordPopup'
import type { LegalTextName } from '../../legalTexts/legalTexts'
import { Consents } from '../components/Consents'
import { LegalTextModal } from '../components/LegalTextModal'
import { signUpValidationSchema } from '../signUpValidationSchema'

const emptyForm = {
  firstName: '',
  lastName: '',
  userEmail: '',
  password: '',
  confirmPassword: '',
  privacyPolicy: false,
  eula: false,
  emailSubscription: false,
}

export type SignUpForm = typeof emptyForm

type Props = { onSubmit: (account: SignUpForm) => void; onSignIn: () => void }

const edge = [appColors.background_transparent, appColors.background_plum_1] as const

/** Where a new user creates the account. */
export function SignUp({ onSubmit, onSignIn }: Props) {
  const [openText, setOpenText] = useState<LegalTextName | null>(null)
  const form = useForm({
    defaultValues: emptyForm,
    mode: 'all',
    resolver: yupResolver(signUpValidationSchema, undefined, { raw: true }),
  })
  const submit = form.handleSubmit((account) => {
    Keyboard.dismiss()
    onSubmit(account)
  })
  const acceptPrivacyPolicy = () => {
    form.setValue('privacyPolicy', true, { shouldTouch: true, shouldValidate: true })
    setOpenText(null)
  }

  return (
    <ScreenContainer
      backgroundColor="background_plum_1"
      statusBarBackgroundColor="background_white"
      containerStyles={styles.screen}
    >
      <ScrollWithHint
        Scroll={FieldsScroll}
        arrowStyle={styles.arrow}
        bottomOffset={CHECKLIST_ROOM}
        contentContainerStyle={styles.fields}
        testID="signupScreen"
      >
        <Form form={form}>
          <FormTextInput
            name="firstName"
            testID="firstName"
            inputName="app.login.signUp.fields.firstName.name"
            placeholder="app.login.signUp.fields.firstName.placeholder"
            autoCapitalize="words"
            autoComplete="given-name"
            textContentType="givenName"
          />
          <FormTextInput
            name="lastName"
            testID="lastName"
            inputName="app.login.signUp.fields.lastName.name"
            placeholder="app.login.signUp.fields.lastName.placeholder"
            autoCapitalize="words"
            autoComplete="family-name"
            textContentType="familyName"
          />
          <FormEmailInput
            name="userEmail"
            testID="userEmail"
            inputName="app.login.signUp.fields.userEmail.name"
            placeholder="app.login.signUp.fields.userEmail.placeholder"
            autoComplete="username"
            textContentType="username"
          />
          <Password
            passwordInputName="app.login.signUp.fields.password.name"
            passwordPlaceholderName="app.login.signUp.fields.password.placeholder"
            confirmPasswordInputName="app.login.signUp.fields.password.confirm"
            confirmPasswordPlaceholderName="app.login.signUp.fields.password.confirmPlaceholder"
            onSubmit={submit}
          />
          <Consents onOpen={setOpenText} />
        </Form>
      </ScrollWithHint>
      <View style={styles.footer}>
        <LinearGradient colors={edge} pointerEvents="none" style={styles.edge} />
        <PrimaryButton
          externalStyles={styles.button}
          isActive={form.formState.isValid}
          onPress={submit}
          testID="createAccount"
          title="app.login.signUp.createAccount"
        />
        <TextLink
          onPress={onSignIn}
          testID="navigateToSignInButton"
          title="app.login.signUp.signIn"
        />
      </View>
      {openText && (
        <LegalTextModal
          onAccept={openText === 'privacyPolicy' ? acceptPrivacyPolicy : undefined}
          onClose={() => setOpenText(null)}
          text={openText}
        />
      )}
    </ScreenContainer>
  )
}

const EDGE_HEIGHT = rem(20)

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 0 },
  fields: { paddingHorizontal: Spacing.screenX, paddingBottom: EDGE_HEIGHT },
  arrow: { bottom: EDGE_HEIGHT },
  footer: {
    gap: Spacing.xxl,
    paddingHorizontal: Spacing.screenX,
    paddingBottom: VerticalSpacing.s,
  },
  edge: { position: 'absolute', top: -EDGE_HEIGHT, left: 0, right: 0, height: EDGE_HEIGHT },
  button: { marginTop: VerticalSpacing.s },
})
