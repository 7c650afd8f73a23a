import { StyleSheet } from 'react-native'

import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing } from '@/ui/theme/spacing'

export const ChangeUnitLink = ({ form }: { form: 'logTemperature' | 'logWeight' }) => (
  <TextLink
    onPress={() => globalNavigateIn('TrackStackNavigator', Route.SettingsUnits)}
    style={styles.link}
    textStyle={styles.text}
    title={`app.logs.${form}.changeUnit_html`}
    typography="extraSmallDescription"
  />
)

const styles = StyleSheet.create({ link: { marginTop: Spacing.s }, text: { flexShrink: 1 } })
