import { EmailForm } from '../components/EmailForm'
import { StepFrame } from './StepFrame'

type Props = { email: string; isSending: boolean; onSubmit: (email: string) => void }

/** Where a user who forgot the password asks for a code by e-mail. */
export const ResetPassword = ({ email, isSending, onSubmit }: Props) => (
  <StepFrame
    title="app.login.resetPassword.title"
    description="app.login.resetPassword.description"
  >
    <EmailForm
      email={email}
      field={{
        inputName: 'app.login.resetPassword.email.name',
        placeholder: 'app.login.resetPassword.email.placeholder',
        testID: 'resetPasswordEmail',
        textContentType: 'emailAddress',
      }}
      buttonTitle="app.general.confirm"
      isBusy={isSending}
      onSubmit={onSubmit}
    />
  </StepFrame>
)
