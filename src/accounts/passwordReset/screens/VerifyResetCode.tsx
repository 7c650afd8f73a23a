import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Form } from '@/ui/form/Form'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { verifyCodeValidationSchema } from '../validation/verifyCodeValidationSchema'
import { StepFrame } from './StepFrame'

type Props = {
  email: string
  onConfirm: (resetCode: string) => void
  onResend: () => void
  onNeedHelp: () => void
}

/** Where the user types the code that came by e-mail. */
export function VerifyResetCode({ email, onConfirm, onResend, onNeedHelp }: Props) {
  const form = useForm({
    defaultValues: { resetCode: '' },
    mode: 'all',
    resolver: yupResolver(verifyCodeValidationSchema),
  })
  const submit = form.handleSubmit(({ resetCode }) => onConfirm(resetCode))

  return (
    <StepFrame
      title="app.login.resetPassword.title"
      description="app.login.verifyCode.description"
      options={{ email }}
    >
      <TextLink
        onPress={onResend}
        title="app.login.verifyCode.descriptionParagraph.second"
        typography="hyperlinkBold"
      />
      <Form form={form}>
        <FormTextInput
          name="resetCode"
          testID="resetCode"
          placeholder="app.login.verifyCode.code"
          autoComplete="one-time-code"
          inputMode="numeric"
          onSubmitEditing={submit}
          textContentType="oneTimeCode"
        />
        <PrimaryButton
          isActive={form.formState.isValid}
          onPress={submit}
          title="app.login.verifyCode.confirmCode"
        />
      </Form>
      <TextLink
        onPress={onNeedHelp}
        title="app.login.verifyCode.needHelp"
        typography="descriptionSemiBold"
      />
    </StepFrame>
  )
}
