import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import { Pressable, StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

type Props = { isTextHidden: boolean; onPress: () => void; testID?: string }

/** The eye that shows and hides a typed password. */
export function PasswordToggle({ isTextHidden, onPress, testID }: Props) {
  const Icon = isTextHidden ? Eye : EyeOff
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={I18n.t(
        isTextHidden
          ? 'app.common.accessibility.showPassword'
          : 'app.common.accessibility.hidePassword',
      )}
      onPress={onPress}
      style={styles.button}
      testID={testID}
    >
      <Icon color={appColors.primary_blue} size={PICTURE} />
    </Pressable>
  )
}

const PICTURE = rem(25)
const AREA = 44
const aroundPicture = (AREA - PICTURE) / 2

const styles = StyleSheet.create({
  button: {
    width: AREA,
    height: AREA,
    marginHorizontal: -aroundPicture,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
