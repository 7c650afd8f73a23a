import Heart from 'lucide-react-native/icons/heart'
import { StyleSheet } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'
import type { SharedValue } from 'react-native-reanimated'

import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { useIsLargeText } from '@/ui/text/useIsLargeText'
import { appColors } from '@/ui/theme/colors'
import { vrem } from '@/ui/theme/units'
import { favouriteTag } from '../tags'
import type { ArticleTag } from '../types'
import { Chip, letteringOf } from './Chip'

const LABEL_WIDTH = 30
const LARGE_LABEL_WIDTH = 42
const LABEL_GONE_AT = 50

type Props = {
  /** How far the tag row has scrolled. */
  x: SharedValue<number>
  isFavouriteTagSelected: boolean
  onTagPress: (tag: ArticleTag) => void
}

/** Stays at the left of the tag row, and gives its label's room away as the row scrolls. */
export function FavouriteTag({ x, isFavouriteTagSelected, onTagPress }: Props) {
  const color = letteringOf(isFavouriteTagSelected)
  const labelWidth = useIsLargeText() ? LARGE_LABEL_WIDTH : LABEL_WIDTH
  const narrowing = useAnimatedStyle(() => ({
    // Half a letter beside the heart would look like a fault.
    opacity: interpolate(x.value, [1, LABEL_GONE_AT], [1, 0], Extrapolation.CLAMP),
    width: interpolate(x.value, [0, LABEL_GONE_AT], [labelWidth, 0], Extrapolation.CLAMP),
  }))
  return (
    <Chip
      isActive={isFavouriteTagSelected}
      label={I18n.t('app.common.accessibility.myFavourites')}
      onPress={() => onTagPress(favouriteTag)}
    >
      <Animated.View style={[styles.window, narrowing]}>
        <LocalisedText
          translationKey="app.articles.favouritesTag"
          typography="extraSmallDescriptionSemiBold"
          color={color}
          style={styles.label}
        />
      </Animated.View>
      <Heart color={appColors[color]} size={vrem(20)} />
    </Chip>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // Wider than its window ever is, so that the word is clipped and never wraps.
  label: { width: 2 * LARGE_LABEL_WIDTH },
})
