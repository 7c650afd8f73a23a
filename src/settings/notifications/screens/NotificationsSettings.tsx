import { View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { bands } from '../../components/bands'
import { SettingsPage } from '../../components/SettingsPage'
import { SwitchRow } from '../../components/SwitchRow'
import type { SwitchState } from '../../components/SwitchRow'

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
