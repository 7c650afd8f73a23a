import { TouchableOpacity } from 'react-native'

import { buildSettings } from '@/platform/buildSettings'
import { writeToSupport } from '@/platform/mail'
import { linkKeys } from '@/platform/pressableText'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'

const write = () => writeToSupport('Ostiva-App-Support')

export const SettingsContactUs = () => (
  <SettingsPage>
    <TouchableOpacity {...linkKeys(write)} accessibilityRole="link" onPress={write}>
      <LocalisedText
        translationKey="app.settings.contactUs.text_html"
        options={{ contact: buildSettings.SUPPORT_MAILBOX }}
        typography="description"
      />
    </TouchableOpacity>
  </SettingsPage>
)
