import Play from 'lucide-react-native/icons/play'
import { useEffect, useState } from 'react'
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { RoundSansFont } from '../theme/fonts'
import { textSize } from '../theme/typography'
import { rem, vrem } from '../theme/units'

const WAY_IN = 1000
const WAY_OUT = 500

type Props = {
  isShown: boolean
  /** The video can be played. */
  isReady: boolean
  onPress: () => void
  thumbnailUrl: string
  title?: string
  subtitle?: string
}

/** The picture over a video that doesn't play, with its titles and the button that plays it. */
export function VideoCover({ isShown, isReady, onPress, thumbnailUrl, title, subtitle }: Props) {
  const [isDrawn, setIsDrawn] = useState(isShown)
  if (isShown && !isDrawn) setIsDrawn(true)

  const opacity = useSharedValue(1)
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }))
  useEffect(() => {
    const timing = { duration: isShown ? WAY_IN : WAY_OUT, easing: Easing.linear }
    opacity.set(
      withTiming(isShown ? 1 : 0, timing, (isFinished) => {
        if (isFinished && !isShown) scheduleOnRN(setIsDrawn, false)
      }),
    )
  }, [isShown, opacity])

  if (!isDrawn) return null
  return (
    <Animated.View style={[styles.cover, fading]}>
      <Image aria-hidden source={{ uri: thumbnailUrl }} resizeMode="cover" style={styles.picture} />
      <Pressable
        accessibilityLabel={I18n.t('app.common.videoPlayer.play')}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.button}
      >
        {isReady ? (
          <View style={styles.play}>
            <Play color={appColors.primary_purple} fill={appColors.primary_purple} size={rem(32)} />
          </View>
        ) : (
          <ActivityIndicator color={appColors.primary_white} size={40} testID="videoSpinner" />
        )}
      </Pressable>
      <View style={styles.titles}>
        {[title, subtitle].map(
          (text, index) =>
            text && (
              <LocalisedText
                key={index}
                verbatim={text}
                color="primary_white"
                style={styles.title}
              />
            ),
        )}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    // Where its container ends between two pixels, a black line would be left beside it.
    right: -1,
    bottom: -1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_black,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  button: {
    width: rem(72),
    height: rem(72),
    alignItems: 'center',
    justifyContent: 'center',
  },
  play: {
    width: rem(72),
    height: rem(72),
    paddingLeft: rem(5),
    borderRadius: rem(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_white,
    opacity: 0.92,
  },
  titles: { position: 'absolute', left: rem(12), right: rem(12), bottom: vrem(14) },
  title: { fontFamily: RoundSansFont.semiBold, fontSize: textSize(12) },
})
