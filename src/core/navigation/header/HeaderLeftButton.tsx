import { DrawerActions, useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import Menu from 'lucide-react-native/icons/menu'

import { I18n } from '@/i18n/I18n'
import { IconButton } from '@/ui/buttons/IconButton'
import { rem } from '@/ui/theme/units'
import { allowRepetition } from '@/ui/touch/hastyPresses'
import { useTrackEvent } from '../../analytics/useTrackEvent'

type Props = { isButtonMenu?: boolean; onPress?: () => void }

/** The header's left button: it opens the side menu, or goes back. */
export function HeaderLeftButton({ isButtonMenu = false, onPress }: Props) {
  const navigation = useNavigation()
  const trackEvent = useTrackEvent()

  const openMenu = () => {
    trackEvent('openedMenu')
    navigation.dispatch(DrawerActions.openDrawer())
  }
  const goBack = () => {
    allowRepetition()
    if (onPress) onPress()
    else navigation.goBack()
  }
  return (
    <IconButton
      Icon={isButtonMenu ? Menu : ChevronLeft}
      label={I18n.t(isButtonMenu ? 'app.common.accessibility.menu' : 'app.general.back')}
      hitSlop={rem(20)}
      onPress={isButtonMenu ? openMenu : goBack}
      size={rem(26)}
      testID="hamburgerMenuButton"
    />
  )
}
