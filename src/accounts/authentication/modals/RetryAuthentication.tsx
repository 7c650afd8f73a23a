import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'

import { useShakeAnimation } from '../../../ui/animation/useShakeAnimation'
import { PrimaryButton } from '../../../ui/buttons/PrimaryButton'
import { TextLink } from '../../../ui/buttons/TextLink'
import { CustomModal } from '../../../ui/modal/CustomModal'
import { LocalisedText } from '../../../ui/text/LocalisedText'
import { appColors } from '../../../ui/theme/colors'
import { VerticalSpacing } from '../../../ui/theme/spacing'
import { rem } from '../../../ui/theme/units'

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
    <CustomModal isModalVisible closeOnBackdropPress={false}>
      <View style={styles.content}>
        <Fingerprint color={appColors.primary_plum} size={rem(50)} strokeWidth={1.5} />
        <LocalisedText
          translationKey="app.common.repeatAuthentication.title"
          typography="h1"
          textAlign="center"
          marginVertical={VerticalSpacing.s}
        />
        <Animated.View style={animatedStyle}>
          <LocalisedText
            translationKey="app.common.repeatAuthentication.failed"
            typography="description"
            textAlign="center"
          />
        </Animated.View>
        <PrimaryButton
          isActive={!isReading}
          onPress={authenticate}
          title="app.common.repeatAuthentication.primaryButton"
        />
        <TextLink
          onPress={onUsePassword}
          style={styles.password}
          testID="cancelBiometricAuthRetry"
          title="app.common.repeatAuthentication.secondaryButton"
        />
      </View>
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: VerticalSpacing.xxl },
  password: { marginTop: VerticalSpacing.s },
})
