import { StyleSheet, View } from 'react-native'
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated'

import type { PopupType } from '@/core/errors/popupTypes'
import { CloseButton } from '../buttons/CloseButton'
import { keyOrText } from '../text/keyOrText'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { elevationShadowStyle } from '../theme/shadow'
import { rem, vrem } from '../theme/units'
import { hideToast } from './toastOverlay'
import type { Toast } from './toastOverlay'

/** For each kind of toast the first word of its test identifiers, and its colours. */
const looks: Record<PopupType, { name: string; background: AppColor; text: AppColor }> = {
  INFO: { name: 'Info', background: 'primary_purple', text: 'background_white' },
  ERROR: { name: 'Error', background: 'background_purple_3', text: 'accent_redAlert' },
  SUCCESS_CUSTOM: { name: 'Success', background: 'primary_green', text: 'primary_white' },
}

export function ToastCard({ type, text }: Toast) {
  const look = looks[type]
  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} style={styles.place}>
      <View
        role="alert"
        style={[styles.card, { backgroundColor: appColors[look.background] }]}
        testID={`${look.name}ToastView`}
      >
        <LocalisedText
          {...keyOrText(text)}
          typography="descriptionSemiBold"
          color={look.text}
          style={styles.text}
        />
        <CloseButton
          color={look.text}
          onPress={hideToast}
          size={rem(20)}
          style={styles.close}
          testID={`${look.name}ToastClose`}
        />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { width: '100%', paddingTop: rem(10), paddingHorizontal: rem(10) },
  card: {
    flexDirection: 'row',
    borderRadius: rem(15),
    ...elevationShadowStyle(10, appColors.primary_black),
  },
  text: { flex: 1, paddingVertical: vrem(16), paddingLeft: rem(16), textAlign: 'left' },
  close: { marginRight: rem(5) },
})
