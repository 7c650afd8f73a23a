import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native'
import type { ActivityIndicatorProps } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

export const SPINNER_SIZE = Platform.OS === 'ios' ? rem(40) : rem(50)

export function Spinner(props: ActivityIndicatorProps) {
  return (
    <View style={styles.container}>
      <ActivityIndicator
        accessibilityLabel={I18n.t('app.common.accessibility.loading')}
        color={appColors.primary_purple}
        size={SPINNER_SIZE}
        {...props}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
