import Trash from 'lucide-react-native/icons/trash'
import { StyleSheet, TouchableOpacity } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

type Props = {
  /** Tells this log from the others of its list, for those who hear it: its time, or its name. */
  log: string
  onPress: () => void
  testID?: string
}

export const DeleteLogButton = ({ log, ...touchable }: Props) => (
  <TouchableOpacity
    accessibilityLabel={I18n.t('app.logs.log.delete', { log })}
    accessibilityRole="button"
    style={styles.button}
    {...touchable}
  >
    <Trash color={appColors.primary_blue} size={rem(22)} strokeWidth={1.5} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
})
