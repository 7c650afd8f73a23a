import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { resetPasswordValidationSchema } from '../validation/resetPasswordValidationSchema'
import { StepFrame } from './StepFrame'

type Props = { email: string; onSubmit: (email: string) => void }

/** Where a user who forgot the password asks for a code by e-mail. */
export function ResetPassword({ email, onSubmit }: Props) {
  const form = useForm({
    defaultValues: { email },
    mode: 'all',
    resolver: yupResolver(resetPasswordValidationSchema),
  })
  const submit = form.handleSubmit((values) => onSubmit(values.email))

  return (
    <StepFrame
      title="app.login.resetPassword.title"
      description="app.login.resetPassword.description"
    >
      <Form form={form}>
        <FormTextInput
          name="email"
          testID="resetPasswordEmail"
          inputName="app.login.resetPassword.email.name"
          placeholder="app.login.resetPassword.email.placeholder"
          autoComplete="email"
          autoCorrect={false}
          inputMode="email"
          onSubmitEditing={submit}
          textContentType="emailAddress"
        />
        <PrimaryButton
          isActive={form.formState.isValid}
          onPress={submit}
          title="app.general.confirm"
        />
      </Form>
    </StepFrame>
  )
}
