import { View } from 'react-native'

import { bands } from '@/ui/settingsPage/bands'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { SwitchRow } from '@/ui/settingsPage/SwitchRow'
import type { SwitchState } from '@/ui/settingsPage/SwitchRow'
import { LocalisedText } from '@/ui/text/LocalisedText'

const texts = 'app.settings.notifications'

type Props = { push: SwitchState; weeklySummary: SwitchState; marketing: SwitchState }

export const NotificationsSettings = ({ push, weeklySummary, marketing }: Props) => (
  <SettingsPage isEdgeToEdge>
    <View style={bands.intro}>
      <LocalisedText translationKey={`${texts}.title`} typography="description" />
    </View>
    <SwitchRow {...push} label={`${texts}.pushNotifications`} />
    <SwitchRow {...weeklySummary} label={`${texts}.weeklySummary`} />
    <SwitchRow {...marketing} label={`${texts}.emailMarketing`} />
  </SettingsPage>
)
