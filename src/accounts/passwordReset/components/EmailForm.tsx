import { yupResolver } from '@hookform/resolvers/yup'

import { FormEmailInput } from '@/ui/inputs/FormEmailInput'
import type { CustomTextInputProps } from '@/ui/inputs/textInputProps'
import { resetPasswordValidationSchema } from '../validation/resetPasswordValidationSchema'
import { ResetStepForm } from './ResetStepForm'
import type { ResetStep } from './ResetStepForm'

type Props = ResetStep & {
  email: string
  field: Pick<CustomTextInputProps, 'inputName' | 'placeholder' | 'testID' | 'textContentType'>
  onSubmit: (email: string) => void
}

/** Asks where the code of a reset is to go. */
export const EmailForm = ({ email, field, onSubmit, ...step }: Props) => (
  <ResetStepForm
    {...step}
    defaultValues={{ email }}
    onSubmit={(values) => onSubmit(values.email)}
    resolver={yupResolver(resetPasswordValidationSchema)}
  >
    {(submit) => (
      <FormEmailInput {...field} name="email" autoComplete="email" onSubmitEditing={submit} />
    )}
  </ResetStepForm>
)
