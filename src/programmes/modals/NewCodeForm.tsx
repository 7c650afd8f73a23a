import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import { resetPasswordValidationSchema } from '@/accounts/passwordReset/validation/resetPasswordValidationSchema'
import { Form } from '@/ui/form/Form'
import { FormEmailInput } from '@/ui/inputs/FormEmailInput'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'

type Props = { isSending: boolean; onSubmit: (email: string) => void }

/** Asks for the address to which the invitation went. */
export function NewCodeForm({ isSending, onSubmit }: Props) {
  const form = useForm({
    defaultValues: { email: '' },
    mode: 'all',
    resolver: yupResolver(resetPasswordValidationSchema),
  })
  const submit = form.handleSubmit(({ email }) => {
    if (!isSending) onSubmit(email)
  })

  return (
    <>
      <ModalBody>
        <LocalisedText
          translationKey="app.programmes.inviteCodeModal.expired.title"
          typography="h1"
          role="heading"
          textAlign="center"
          marginBottom={VerticalSpacing.m}
        />
        <LocalisedText
          translationKey="app.programmes.inviteCodeModal.expired.description"
          typography="description"
          textAlign="center"
        />
      </ModalBody>
      <Form form={form} testID="ExpiredInviteCodeModal">
        <FormEmailInput
          name="email"
          testID="Email"
          inputName="app.programmes.inviteCodeModal.expired.label"
          placeholder="app.programmes.inviteCodeModal.expired.placeholder"
          autoComplete="email"
          onSubmitEditing={submit}
          textContentType="emailAddress"
          validateOnTouchImmediately
        />
        <ModalButtons
          button={{
            isActive: form.formState.isValid && !isSending,
            isLoading: isSending,
            onPress: submit,
            testID: 'enterCode',
            title: 'app.programmes.inviteCodeModal.expired.newCode',
          }}
        />
      </Form>
    </>
  )
}
