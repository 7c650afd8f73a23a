import Animated from 'react-native-reanimated'

import { useShakeAnimation } from '@/ui/animation/useShakeAnimation'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { BiometryModal } from '../../biometrics/components/BiometryModal'

type Props = {
  isReading: boolean
  /** Tells whether the user was recognised. */
  onAuthenticate: () => Promise<boolean>
  onUsePassword: () => void
}

/** Asks a user with biometric unlock for the finger or face once more. */
export function RetryAuthentication({ isReading, onAuthenticate, onUsePassword }: Props) {
  const { animatedStyle, startShakeAnimation } = useShakeAnimation()
  const authenticate = async () => {
    if (!(await onAuthenticate())) startShakeAnimation()
  }

  return (
    <BiometryModal
      title="app.common.repeatAuthentication.title"
      buttons={
        <ModalButtons
          button={{
            isActive: !isReading,
            onPress: authenticate,
            title: 'app.common.repeatAuthentication.primaryButton',
          }}
          link={{
            onPress: onUsePassword,
            testID: 'cancelBiometricAuthRetry',
            title: 'app.common.repeatAuthentication.secondaryButton',
          }}
        />
      }
    >
      <Animated.View style={animatedStyle}>
        <LocalisedText
          translationKey="app.common.repeatAuthentication.failed"
          typography="description"
          textAlign="center"
        />
      </Animated.View>
    </BiometryModal>
  )
}
