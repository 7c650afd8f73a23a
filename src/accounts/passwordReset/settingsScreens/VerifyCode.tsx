import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { TouchableOpacity } from 'react-native'

import { SettingsPage } from '@/settings/components/SettingsPage'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { verifyCodeValidationSchema } from '../validation/verifyCodeValidationSchema'

const texts = 'app.settings.resetPassword.verifyCode'

type Props = {
  email: string
  onConfirm: (resetCode: string) => void
  onResend: () => void
  onWrongEmail: () => void
}

export function VerifyCode({ email, onConfirm, onResend, onWrongEmail }: Props) {
  const form = useForm({
    defaultValues: { resetCode: '' },
    mode: 'all',
    resolver: yupResolver(verifyCodeValidationSchema),
  })
  const submit = form.handleSubmit(({ resetCode }) => onConfirm(resetCode))

  return (
    <SettingsPage>
      <TouchableOpacity accessibilityRole="button" onPress={onResend}>
        <LocalisedText
          translationKey={`${texts}.title_html`}
          options={{ email }}
          typography="description"
        />
      </TouchableOpacity>
      <Form form={form}>
        <FormTextInput
          name="resetCode"
          placeholder={`${texts}.placeholder`}
          autoComplete="one-time-code"
          autoCorrect={false}
          onSubmitEditing={submit}
        />
        <PrimaryButton
          isActive={form.formState.isValid}
          onPress={submit}
          title={`${texts}.confirm`}
        />
      </Form>
      <TextLink onPress={onWrongEmail} title={`${texts}.wrongEmail`} />
    </SettingsPage>
  )
}
