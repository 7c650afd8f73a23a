import { View } from 'react-native'

import { bands } from '@/ui/settingsPage/bands'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { SwitchRow } from '@/ui/settingsPage/SwitchRow'
import type { SwitchState } from '@/ui/settingsPage/SwitchRow'
import { LocalisedText } from '@/ui/text/LocalisedText'

export const Security = (hidePreview: SwitchState) => (
  <SettingsPage isEdgeToEdge>
    <View style={bands.intro}>
      <LocalisedText translationKey="app.settings.security.title" typography="description" />
    </View>
    <SwitchRow {...hidePreview} label="app.settings.security.hideApp" />
  </SettingsPage>
)
