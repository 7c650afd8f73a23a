import type { TranslationKey } from '@/i18n/types'
import { CHECKLIST_ROOM } from '../../authentication/components/PasswordPopup'
import { NewPasswordForm } from '../components/NewPasswordForm'
import type { NewPassword as Values } from '../requests'
import { StepFrame } from './StepFrame'

type Props = { title: TranslationKey; onSubmit: (values: Values) => void }

/** Where a new password is chosen, after a reset or in place of an expired one. */
export const NewPassword = ({ title, onSubmit }: Props) => (
  <StepFrame
    title={title}
    description="app.login.newPassword.description"
    extraHeight={CHECKLIST_ROOM}
  >
    <NewPasswordForm buttonTitle="app.login.newPassword.resetPassword" onSubmit={onSubmit} />
  </StepFrame>
)
