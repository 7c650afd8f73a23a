import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { EmailForm } from '../components/EmailForm'

const texts = 'app.settings.resetPassword.email'

type Props = { email: string; isSending: boolean; onSubmit: (email: string) => void }

export const Email = ({ email, isSending, onSubmit }: Props) => (
  <SettingsPage>
    <LocalisedText translationKey={`${texts}.title`} typography="description" />
    <EmailForm
      email={email}
      field={{ placeholder: `${texts}.placeholder`, textContentType: 'username' }}
      buttonTitle={`${texts}.sendEmail`}
      isBusy={isSending}
      onSubmit={onSubmit}
    />
  </SettingsPage>
)
