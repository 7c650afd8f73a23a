import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'

import { RoundButton } from '@/ui/buttons/RoundButton'
import { TOUCH_SIZE } from '@/ui/theme/units'

/** A back button that can be seen on a picture. */
export function HeaderLeftButtonWithBackground() {
  const navigation = useNavigation()
  return (
    <RoundButton
      Icon={ChevronLeft}
      label="app.general.back"
      hitSlop={20}
      onPress={() => navigation.goBack()}
      size={TOUCH_SIZE}
      testID="backButtonWithBackground"
    />
  )
}
