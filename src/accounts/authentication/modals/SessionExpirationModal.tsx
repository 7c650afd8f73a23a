import { yupResolver } from '@hookform/resolvers/yup'
import { FormProvider, useForm } from 'react-hook-form'
import { useDispatch, useSelector } from 'react-redux'
import { object, string } from 'yup'

import { getActiveRequests } from '@/core/loading/selectors'
import { requestNameOf } from '@/core/requests/defineRequest'
import { userAskedToSignOut } from '@/core/signIn/actions'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { getUserEmail } from '../../user/selectors'
import { signinRequest } from '../requests'

const refreshSessionValidationSchema = object({
  password: string().required('Password is required'),
})

/** Asks for the password once the session can't be renewed; new tokens close it. */
export function SessionExpirationModal() {
  const email = useSelector(getUserEmail)
  // The spinner of the whole app lies behind the modal.
  const isSigningIn = useSelector(getActiveRequests).includes(requestNameOf(signinRequest))
  const dispatch = useDispatch()
  const form = useForm({
    defaultValues: { password: '' },
    mode: 'all',
    resolver: yupResolver(refreshSessionValidationSchema),
  })
  const submit = form.handleSubmit(({ password }) => {
    if (!isSigningIn) dispatch(signinRequest({ email, password }))
  })

  return (
    <CustomModal
      closeOnBackdropPress={false}
      isModalVisible
      shouldAvoidKeyboard
      testID="sessionExpiredModal"
    >
      <ModalBody>
        <LocalisedText
          translationKey="app.common.sessionExpirationModal.title"
          typography="h1"
          role="heading"
          textAlign="center"
          marginBottom={VerticalSpacing.s}
        />
        <LocalisedText
          translationKey="app.common.sessionExpirationModal.description"
          typography="description"
          textAlign="center"
        />
      </ModalBody>
      <FormProvider {...form}>
        <FormTextInput
          name="password"
          testID="passwordSignin"
          placeholder="app.login.signIn.password.name"
          autoComplete="current-password"
          onSubmitEditing={submit}
          secureTextEntry
          textContentType="password"
        />
      </FormProvider>
      <ModalButtons
        button={{
          isActive: form.formState.isValid && !isSigningIn,
          isLoading: isSigningIn,
          onPress: submit,
          verbatimTitle: 'Refresh session',
        }}
        link={{
          onPress: () => dispatch(userAskedToSignOut()),
          testID: 'logoutButton',
          title: 'app.general.signOut',
        }}
      />
    </CustomModal>
  )
}
