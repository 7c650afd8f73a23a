import { StyleSheet } from 'react-native'

import { FlagChoices } from '@/accounts/profile/components/FlagChoices'
import type { FlagChoice } from '@/accounts/profile/components/FlagChoices'
import type { LocaleId } from '@/i18n/types'
import { FlagUk } from '@/ui/pictures/FlagUk'
import { FlagUsa } from '@/ui/pictures/FlagUsa'
import { SaveAndClose } from '@/ui/settingsPage/SaveAndClose'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { SwitchRow } from '@/ui/settingsPage/SwitchRow'
import type { SwitchState } from '@/ui/settingsPage/SwitchRow'
import { Spacing } from '@/ui/theme/spacing'

const languagesDataArray: FlagChoice<LocaleId>[] = [
  { id: 'en', name: 'English UK', Flag: FlagUk },
  { id: 'en-us', name: 'English US', Flag: FlagUsa },
]

type Props = {
  followPhone: SwitchState
  language: LocaleId | null
  canSave: boolean
  onSelect: (language: LocaleId) => void
  onSave: () => void
  onClose: () => void
}

export const LanguagePreferences = ({ followPhone, language, onSelect, ...ending }: Props) => (
  <SettingsPage isEdgeToEdge>
    <SwitchRow {...followPhone} label="app.settings.languagePreferences.useSystemLanguage" />
    <FlagChoices
      choices={languagesDataArray}
      onSelect={followPhone.isOn ? undefined : onSelect}
      selected={language}
      style={[styles.languages, followPhone.isOn && styles.dimmed]}
      testIDPrefix="language"
    />
    <SaveAndClose {...ending} saveTestID="SaveLanguageButton" />
  </SettingsPage>
)

const styles = StyleSheet.create({
  languages: { marginHorizontal: Spacing.l },
  dimmed: { opacity: 0.5 },
})
