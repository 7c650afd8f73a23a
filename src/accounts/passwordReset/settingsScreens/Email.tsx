import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import { SettingsPage } from '@/settings/components/SettingsPage'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { resetPasswordValidationSchema } from '../validation/resetPasswordValidationSchema'

const texts = 'app.settings.resetPassword.email'

type Props = { email: string; onSubmit: (email: string) => void }

export function Email({ email, onSubmit }: Props) {
  const form = useForm({
    defaultValues: { email },
    mode: 'all',
    resolver: yupResolver(resetPasswordValidationSchema),
  })
  const submit = form.handleSubmit((values) => onSubmit(values.email))

  return (
    <SettingsPage>
      <LocalisedText translationKey={`${texts}.title`} typography="description" />
      <Form form={form}>
        <FormTextInput
          name="email"
          placeholder={`${texts}.placeholder`}
          autoComplete="email"
          autoCorrect={false}
          inputMode="email"
          onSubmitEditing={submit}
          textContentType="username"
        />
        <PrimaryButton
          isActive={form.formState.isValid}
          onPress={submit}
          title={`${texts}.sendEmail`}
        />
      </Form>
    </SettingsPage>
  )
}
