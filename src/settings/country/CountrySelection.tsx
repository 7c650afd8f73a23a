import { CountryChoices } from '@/accounts/profile/components/CountryChoices'
import type { Territory } from '@/i18n/territories'
import { buildSettings } from '@/platform/buildSettings'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'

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
