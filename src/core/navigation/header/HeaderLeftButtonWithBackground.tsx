import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'

import { RoundButton } from '@/ui/buttons/RoundButton'
import { TOUCH_SIZE } from '@/ui/theme/units'
import { allowRepetition } from '@/ui/touch/hastyPresses'

/** A back button that can be seen on a picture. */
export function HeaderLeftButtonWithBackground() {
  const navigation = useNavigation()
  const goBack = () => {
    allowRepetition()
    navigation.goBack()
  }
  return (
    <RoundButton
      Icon={ChevronLeft}
      label="app.general.back"
      hitSlop={20}
      onPress={goBack}
      size={TOUCH_SIZE}
      testID="backButtonWithBackground"
    />
  )
}
