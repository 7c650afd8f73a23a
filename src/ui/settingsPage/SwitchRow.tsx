import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { Switch } from '../inputs/Switch'
import { keyOrText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { bands } from './bands'

export type SwitchState = { isOn: boolean; onToggle: (isOn: boolean) => void }

type Props = SwitchState & {
  /** A translation key, or a text that is shown as it is. */
  label: string
  /** The last change is still being made; until then the switch takes no other. */
  isBusy?: boolean
}

export const SwitchRow = ({ label, isBusy = false, isOn, onToggle }: Props) => (
  <View style={bands.row}>
    <View style={bands.label}>
      <Switch disabled={isBusy} isOn={isOn} onToggle={onToggle}>
        <View style={styles.text}>
          <LocalisedText {...keyOrText(label)} typography="description" style={bands.label} />
          {isBusy && <ActivityIndicator aria-hidden color={appColors.primary_purple} size={24} />}
        </View>
      </Switch>
    </View>
  </View>
)

const styles = StyleSheet.create({ text: { flexDirection: 'row', alignItems: 'center' } })
