import { DrawerActions, useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import Menu from 'lucide-react-native/icons/menu'
import { Pressable, StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { useTrackEvent } from '../../analytics/useTrackEvent'

type Props = { isButtonMenu?: boolean; onPress?: () => void }

/** The header's left button: it opens the side menu, or goes back. */
export function HeaderLeftButton({ isButtonMenu = false, onPress }: Props) {
  const navigation = useNavigation()
  const trackEvent = useTrackEvent()
  const Icon = isButtonMenu ? Menu : ChevronLeft

  const openMenu = () => {
    trackEvent('openedMenu')
    navigation.dispatch(DrawerActions.openDrawer())
  }
  return (
    <Pressable
      accessibilityLabel={I18n.t(
        isButtonMenu ? 'app.common.accessibility.menu' : 'app.general.back',
      )}
      accessibilityRole="button"
      hitSlop={rem(20)}
      onPress={isButtonMenu ? openMenu : (onPress ?? navigation.goBack)}
      style={styles.button}
      testID="hamburgerMenuButton"
    >
      <Icon color={appColors.primary_blue} size={rem(26)} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
})
