import Check from 'lucide-react-native/icons/check'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

const SIZE = rem(25)

type Props = { size?: number; testID?: string }

export const DoneMark = ({ size = SIZE, testID }: Props) => (
  <View
    aria-label={I18n.t('app.common.accessibility.done')}
    role="img"
    style={[styles.done, { width: size, height: size, borderRadius: size / 2 }]}
    testID={testID}
  >
    <Check color={appColors.primary_white} size={size * 0.64} strokeWidth={3.5} />
  </View>
)

export const NotDoneMark = () => <View style={styles.notDone} />

const styles = StyleSheet.create({
  done: { alignItems: 'center', justifyContent: 'center', backgroundColor: appColors.accent_green },
  notDone: {
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderRadius: SIZE / 2,
    borderColor: appColors.primary_purpleOpaque,
  },
})
