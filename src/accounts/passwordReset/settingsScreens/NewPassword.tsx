import { SettingsPage } from '@/settings/components/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { CHECKLIST_ROOM } from '../../authentication/components/PasswordPopup'
import { NewPasswordForm } from '../components/NewPasswordForm'
import type { NewPassword as Values } from '../requests'

export const NewPassword = ({ onSubmit }: { onSubmit: (values: Values) => void }) => (
  <SettingsPage extraHeight={CHECKLIST_ROOM}>
    <LocalisedText
      translationKey="app.settings.resetPassword.newPassword.title"
      typography="description"
    />
    <NewPasswordForm
      buttonTitle="app.settings.resetPassword.newPassword.save"
      onSubmit={onSubmit}
    />
  </SettingsPage>
)
