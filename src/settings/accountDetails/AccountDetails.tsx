import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'

import { accountDetailsValidationSchema } from '@/accounts/profile/accountDetailsValidationSchema'
import { Form } from '@/ui/form/Form'
import { useNewerValues } from '@/ui/form/useNewerValues'
import { FormEmailInput } from '@/ui/inputs/FormEmailInput'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { SaveAndClose } from '@/ui/settingsPage/SaveAndClose'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import type { AccountDetails as Values } from './accountChange'

const texts = 'app.settings.accountDetails'

type Props = {
  known: Values
  isSaving: boolean
  onSubmit: (values: Values) => void
  onClose: () => void
}

export function AccountDetails({ known, isSaving, onSubmit, onClose }: Props) {
  const form = useForm<Values>({
    defaultValues: known,
    mode: 'all',
    resolver: yupResolver(accountDetailsValidationSchema, undefined, { raw: true }),
  })
  useNewerValues(form, known)
  const { isDirty, isValid } = form.formState

  return (
    <SettingsPage testID="personalDetailsView">
      <Form form={form}>
        <FormTextInput
          name="firstName"
          testID="firstName"
          inputName={`${texts}.firstName.name`}
          placeholder={`${texts}.firstName.placeholder`}
        />
        <FormTextInput
          name="lastName"
          testID="lastName"
          inputName={`${texts}.lastName.name`}
          placeholder={`${texts}.lastName.placeholder`}
        />
        <FormEmailInput
          name="userEmail"
          testID="email"
          inputName={`${texts}.email.name`}
          placeholder={`${texts}.email.placeholder`}
          autoComplete="email"
        />
      </Form>
      <SaveAndClose
        canSave={isValid && isDirty}
        isSaving={isSaving}
        onClose={onClose}
        onSave={form.handleSubmit(onSubmit)}
      />
    </SettingsPage>
  )
}
