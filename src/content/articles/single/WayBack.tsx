import { useIsFocused } from '@react-navigation/core'
import { useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { useAnimatedReaction } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { HeaderGround } from '@/core/navigation/header/HeaderGround'
import { HeaderLeftButtonWithBackground } from '@/core/navigation/header/HeaderLeftButtonWithBackground'
import { Z_INDICES } from '@/ui/theme/layers'
import { rem, TOUCH_SIZE } from '@/ui/theme/units'

type Props = {
  /** The back button's distance from the top of the screen. */
  top: number
  /** How far the article has scrolled. */
  y: SharedValue<number>
  pictureHeight: number
}

/** The back button. It gets a ground of its own once the article's picture has gone. */
export function WayBack({ top, y, pictureHeight }: Props) {
  const height = top + TOUCH_SIZE + rem(10)
  const appearsAt = pictureHeight - height
  const [isPictureGone, setIsPictureGone] = useState(false)
  useAnimatedReaction(
    () => y.get() > appearsAt,
    (isGone, wasGone) => {
      if (isGone !== wasGone) scheduleOnRN(setIsPictureGone, isGone)
    },
    [appearsAt],
  )

  return (
    <>
      {useIsFocused() && <StatusBar barStyle={isPictureGone ? 'dark-content' : 'light-content'} />}
      <HeaderGround appearsAt={appearsAt} height={height} y={y} />
      <View style={[styles.button, { top }]}>
        <HeaderLeftButtonWithBackground />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  button: { position: 'absolute', left: rem(20), zIndex: Z_INDICES.SINGLE_ARTICLE_BACK_BUTTON },
})
