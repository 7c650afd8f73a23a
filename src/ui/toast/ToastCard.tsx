import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'
import Toast from 'react-native-toast-message'

import { LocalisedText } from '../text/LocalisedText'
import { keyOrText } from '../text/keyOrText'
import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { elevationShadowStyle } from '../theme/shadow'
import { rem } from '../theme/units'

type Props = {
  /** The first word of the card's test identifiers. */
  kind: 'Info' | 'Error' | 'Success'
  text?: string
  backgroundColor: AppColor
  textColor: AppColor
}

export function ToastCard({ kind, text = '', backgroundColor, textColor }: Props) {
  return (
    <View style={styles.place}>
      <View
        accessibilityLiveRegion="assertive"
        role="alert"
        style={[styles.card, { backgroundColor: appColors[backgroundColor] }]}
        testID={`${kind}ToastView`}
      >
        <LocalisedText
          {...keyOrText(text)}
          typography="descriptionSemiBold"
          color={textColor}
          style={styles.text}
        />
        <Pressable
          accessibilityLabel="Close"
          accessibilityRole="button"
          onPress={() => Toast.hide()}
          style={styles.close}
          testID={`${kind}ToastClose`}
        >
          <X color={appColors[textColor]} size={rem(20)} />
        </Pressable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { width: '100%', paddingTop: rem(10), paddingHorizontal: rem(10) },
  card: {
    flexDirection: 'row',
    borderRadius: rem(15),
    ...elevationShadowStyle(10, appColors.primary_black),
  },
  text: { flex: 1, paddingVertical: rem(20), paddingLeft: rem(20), textAlign: 'left' },
  close: {
    minWidth: rem(45),
    minHeight: 44,
    maxHeight: rem(60),
    marginTop: rem(10),
    paddingRight: rem(10),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
