import { View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { bands } from '../../components/bands'
import { SettingsPage } from '../../components/SettingsPage'
import { SwitchRow } from '../../components/SwitchRow'
import type { SwitchState } from '../../components/SwitchRow'

export const Security = (hidePreview: SwitchState) => (
  <SettingsPage isEdgeToEdge>
    <View style={bands.intro}>
      <LocalisedText translationKey="app.settings.security.title" typography="description" />
    </View>
    <SwitchRow {...hidePreview} label="app.settings.security.hideApp" />
  </SettingsPage>
)
