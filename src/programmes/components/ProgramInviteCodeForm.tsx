import { yupResolver } from '@hookform/resolvers/yup'
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { useDispatch, useSelector } from 'react-redux'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Form } from '@/ui/form/Form'
import { formatToAlphanumeric } from '@/ui/inputs/formatters'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { rem } from '@/ui/theme/units'
import { setCurrentInviteCode } from '../actions'
import { INVITE_CODE_LENGTH, inviteCodeValidationSchema } from '../inviteCodeValidationSchema'
import { checkOnboardingCodeRequest } from '../requests'
import { getCurrentInviteCode } from '../selectors'

/** Asks the backend about an invite code. What it answers leads on, or raises a modal. */
export function ProgramInviteCodeForm() {
  const currentInviteCode = useSelector(getCurrentInviteCode)
  const dispatch = useDispatch()
  const form = useForm({
    defaultValues: { inviteCode: currentInviteCode },
    mode: 'all',
    resolver: yupResolver(inviteCodeValidationSchema),
  })
  // A link may bring a code while the form is open.
  useEffect(() => {
    if (currentInviteCode === form.getValues('inviteCode')) return
    form.setValue('inviteCode', currentInviteCode, { shouldValidate: true })
  }, [currentInviteCode, form])
  const submit = form.handleSubmit(({ inviteCode }) => {
    dispatch(checkOnboardingCodeRequest({ inviteCode: inviteCode.toUpperCase() }))
  })

  return (
    <Form form={form}>
      <FormTextInput
        name="inviteCode"
        testID="InviteCode"
        inputName="app.onboarding.inviteCode.fieldLabel"
        placeholder="app.onboarding.inviteCode.placeholder"
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        onChangeEffect={(code) => dispatch(setCurrentInviteCode(code))}
        onSubmitEditing={submit}
        transform={(text) => formatToAlphanumeric(text).toUpperCase().slice(0, INVITE_CODE_LENGTH)}
      />
      <PrimaryButton
        externalStyles={{ width: rem(240) }}
        isActive={form.formState.isValid}
        onPress={submit}
        testID="EnterCode"
        title="app.onboarding.inviteCode.continue"
      />
    </Form>
  )
}
