import { yupResolver } from '@hookform/resolvers/yup'

import type { TranslationKey } from '@/i18n/types'
import { formatWithoutBlanks } from '@/ui/inputs/formatters'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { verifyCodeValidationSchema } from '../validation/verifyCodeValidationSchema'
import { ResetStepForm } from './ResetStepForm'
import type { ResetStep } from './ResetStepForm'

type Props = ResetStep & { placeholder: TranslationKey; onSubmit: (resetCode: string) => void }

/** Asks for the code that came by e-mail. */
export const ResetCodeForm = ({ placeholder, onSubmit, ...step }: Props) => (
  <ResetStepForm
    {...step}
    defaultValues={{ resetCode: '' }}
    onSubmit={({ resetCode }) => onSubmit(resetCode)}
    resolver={yupResolver(verifyCodeValidationSchema)}
  >
    {(submit) => (
      <FormTextInput
        name="resetCode"
        testID="resetCode"
        placeholder={placeholder}
        autoComplete="one-time-code"
        autoCorrect={false}
        inputMode="numeric"
        onSubmitEditing={submit}
        textContentType="oneTimeCode"
        transform={formatWithoutBlanks}
      />
    )}
  </ResetStepForm>
)
