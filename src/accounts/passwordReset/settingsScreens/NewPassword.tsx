import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { CHECKLIST_ROOM } from '../../authentication/components/PasswordPopup'
import { NewPasswordForm } from '../components/NewPasswordForm'
import type { NewPassword as Values } from '../requests'

type Props = { isSaving: boolean; onSubmit: (values: Values) => void }

export const NewPassword = ({ isSaving, onSubmit }: Props) => (
  <SettingsPage extraHeight={CHECKLIST_ROOM}>
    <LocalisedText
      translationKey="app.settings.resetPassword.newPassword.title"
      typography="description"
    />
    <NewPasswordForm
      buttonTitle="app.settings.resetPassword.newPassword.save"
      isBusy={isSaving}
      onSubmit={onSubmit}
    />
  </SettingsPage>
)
