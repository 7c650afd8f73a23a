import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useRef } from 'react'
import { Platform, StyleSheet } from 'react-native'
import Animated, {
  FadeInUp,
  FadeOutUp,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'
import { favouriteTagId, tagList } from '../tags'
import type { ArticleTag, SelectedTags } from '../types'
import { FavouriteTag } from './FavouriteTag'
import { Tag } from './Tag'

const tagListPadding = rem(7)
const isOffsetSmoothed = Platform.OS === 'ios'

type Props = { selectedTags: SelectedTags; onTagPress: (tag: ArticleTag) => void }

export function TagRow({ selectedTags, onTagPress }: Props) {
  const tagsRef = useAnimatedRef<Animated.ScrollView>()
  const lefts = useRef<number[]>([])
  const x = useSharedValue(1)
  const followOffset = useAnimatedScrollHandler(({ contentOffset }) => {
    x.set(isOffsetSmoothed ? withTiming(contentOffset.x, { duration: 100 }) : contentOffset.x)
  })

  const bringToLeftEdge = (place: number) => tagsRef.current?.scrollTo({ x: lefts.current[place] })
  const chosen = tagList.findIndex(({ id }) => id in selectedTags)
  // Whoever comes back from an article finds the row as they left it.
  const tagsLeft = useRef<SelectedTags>(undefined)
  const showChosen = useLatestCallback(() => {
    if (chosen >= 0 && selectedTags !== tagsLeft.current) bringToLeftEdge(chosen)
  })
  const leave = useLatestCallback(() => {
    tagsLeft.current = selectedTags
  })
  useFocusEffect(
    useCallback(() => {
      showChosen()
      return leave
    }, [leave, showChosen]),
  )

  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} style={styles.band}>
      <FavouriteTag
        isFavouriteTagSelected={favouriteTagId in selectedTags}
        onTagPress={onTagPress}
        x={x}
      />
      <Animated.ScrollView
        ref={tagsRef}
        contentContainerStyle={styles.tags}
        horizontal
        onScroll={followOffset}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.row}
      >
        {tagList.map((tag, place) => (
          <Tag
            key={`article-tag-${place}`}
            item={tag}
            onTagLayout={({ nativeEvent: { layout } }) => {
              // A row that another screen has hidden may report itself as empty.
              if (layout.width === 0) return
              const isFirst = lefts.current[place] === undefined
              lefts.current[place] = layout.x
              if (isFirst && place === chosen) bringToLeftEdge(place)
            }}
            onTagPress={() => {
              if (!(tag.id in selectedTags)) bringToLeftEdge(place)
              onTagPress(tag)
            }}
            selectedTags={selectedTags}
          />
        ))}
      </Animated.ScrollView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(5),
    paddingVertical: vrem(8),
    paddingLeft: rem(10),
    borderBottomWidth: 1,
    borderBottomColor: appColors.primary_purpleOpaque,
    backgroundColor: appColors.background_white,
  },
  row: { borderLeftWidth: 1, borderLeftColor: appColors.border_gray_3 },
  tags: { paddingHorizontal: tagListPadding },
})
