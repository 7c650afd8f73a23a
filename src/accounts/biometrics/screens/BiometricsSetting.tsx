import { Platform, View } from 'react-native'

import { bands } from '@/ui/settingsPage/bands'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { SwitchRow } from '@/ui/settingsPage/SwitchRow'
import { LocalisedText } from '@/ui/text/LocalisedText'

const texts = 'app.settings.biometricUnlock'

type Props = {
  biometricType: string
  isBiometricsEnabled: boolean
  operationIsInProgress: boolean
  onChange: (isEnabled: boolean) => void
}

export function BiometricsSetting(props: Props) {
  const { biometricType, isBiometricsEnabled, operationIsInProgress, onChange } = props
  const options = { biometricType }
  return (
    <SettingsPage isEdgeToEdge>
      <View style={bands.intro}>
        <LocalisedText
          translationKey={`${texts}.title`}
          options={options}
          typography="descriptionSemiBold"
          role="heading"
        />
        <LocalisedText
          translationKey={`${texts}.description_html`}
          options={options}
          typography="description"
        />
        {Platform.OS === 'android' && !isBiometricsEnabled && (
          <LocalisedText translationKey={`${texts}.androidNote`} typography="smallDescription" />
        )}
        {operationIsInProgress && (
          <LocalisedText
            translationKey={`${texts}.wait`}
            typography="smallDescription"
            role="status"
          />
        )}
      </View>
      <SwitchRow
        isBusy={operationIsInProgress}
        isOn={isBiometricsEnabled}
        label={biometricType}
        onToggle={onChange}
      />
    </SettingsPage>
  )
}
