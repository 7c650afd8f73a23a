import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import { StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { IconButton } from '../buttons/IconButton'
import { rem, TOUCH_SIZE } from '../theme/units'

type Props = { isTextHidden: boolean; onPress: () => void; testID?: string }

/** The eye that shows and hides a typed password. */
export function PasswordToggle({ isTextHidden, onPress, testID }: Props) {
  return (
    <IconButton
      Icon={isTextHidden ? Eye : EyeOff}
      size={PICTURE}
      label={I18n.t(
        isTextHidden
          ? 'app.common.accessibility.showPassword'
          : 'app.common.accessibility.hidePassword',
      )}
      onPress={onPress}
      style={styles.button}
      testID={testID}
    />
  )
}

const PICTURE = rem(25)

const aroundPicture = (TOUCH_SIZE - PICTURE) / 2

const styles = StyleSheet.create({
  button: { marginHorizontal: -aroundPicture },
})
