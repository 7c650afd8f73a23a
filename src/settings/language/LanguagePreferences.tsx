import { StyleSheet } from 'react-native'

import { FlagChoices } from '@/accounts/profile/components/FlagChoices'
import type { FlagChoice } from '@/accounts/profile/components/FlagChoices'
import type { LocaleId } from '@/i18n/types'
import { FlagUk } from '@/ui/pictures/FlagUk'
import { FlagUsa } from '@/ui/pictures/FlagUsa'
import { Spacing } from '@/ui/theme/spacing'
import { SaveAndClose } from '../components/SaveAndClose'
import { SettingsPage } from '../components/SettingsPage'
import { SwitchRow } from '../components/SwitchRow'
import type { SwitchState } from '../components/SwitchRow'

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
