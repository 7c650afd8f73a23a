import Hourglass from 'lucide-react-native/icons/hourglass'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'

import { AlertText } from '@/ui/text/AlertText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

/** Tells that no further code can be asked for now. */
export const OTPCodeRequestRateLimitingError = () => (
  <Animated.View entering={FadeIn} style={styles.box}>
    <Hourglass color={appColors.accent_redAlert} size={rem(24)} />
    <AlertText
      translationKey="app.onboarding.OTPVerifyCode.rateLimitingError"
      typography="smallDescriptionSemiBold"
      color="accent_redAlert"
      style={styles.text}
    />
  </Animated.View>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    marginTop: VerticalSpacing.l,
    padding: rem(15),
    backgroundColor: appColors.background_white,
    borderRadius: rem(10),
  },
  text: { flex: 1 },
})
