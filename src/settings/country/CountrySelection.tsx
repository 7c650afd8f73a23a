import { CountryChoices } from '@/accounts/profile/components/CountryChoices'
import type { Territory } from '@/accounts/profile/territories'
import { buildSettings } from '@/platform/buildSettings'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { SettingsPage } from '../components/SettingsPage'

/** Shows the account's country, which only support can change. */
export const CountrySelection = ({ country }: { country: Territory | null }) => (
  <SettingsPage>
    <LocalisedText
      translationKey="app.settings.countrySelection.text_html"
      options={{ supportMailbox: buildSettings.SUPPORT_MAILBOX }}
      typography="smallDescription"
    />
    <CountryChoices selected={country} />
  </SettingsPage>
)
