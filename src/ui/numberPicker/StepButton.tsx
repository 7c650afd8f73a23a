import Minus from 'lucide-react-native/icons/minus'
import Plus from 'lucide-react-native/icons/plus'
import { useRef } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

const signs = { increase: Plus, decrease: Minus }
const SIZE = Math.max(rem(52), 44)

type Props = {
  direction: keyof typeof signs
  onPressIn: () => void
  onPressOut: () => void
  testID: string
}

export function StepButton({ direction, onPressIn, onPressOut, testID }: Props) {
  const Sign = signs[direction]
  const wasTouched = useRef(false)

  const touch = () => {
    wasTouched.current = true
    onPressIn()
  }
  // A screen reader presses without touching.
  const press = () => {
    if (!wasTouched.current) {
      onPressIn()
      onPressOut()
    }
    wasTouched.current = false
  }

  return (
    <TouchableOpacity
      accessibilityLabel={I18n.t(`app.general.${direction}`)}
      accessibilityRole="button"
      delayPressIn={0}
      onPress={press}
      onPressIn={touch}
      onPressOut={onPressOut}
      style={styles.button}
      testID={testID}
    >
      <Sign color={appColors.primary_blue} size={rem(24)} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_white,
    borderColor: appColors.border_gray_3,
    borderRadius: SIZE / 2,
    borderWidth: 1,
  },
})
