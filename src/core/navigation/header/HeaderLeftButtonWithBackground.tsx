import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { Pressable, StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'

/** A back button that can be seen on a picture. */
export function HeaderLeftButtonWithBackground() {
  const navigation = useNavigation()
  return (
    <Pressable
      aria-label={I18n.t('app.general.back')}
      hitSlop={20}
      onPress={() => navigation.goBack()}
      role="button"
      style={styles.button}
      testID="backButtonWithBackground"
    >
      <ChevronLeft color={appColors.primary_white} size={30} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingRight: 2,
    borderRadius: 22,
    backgroundColor: appColors.primary_plum,
  },
})
