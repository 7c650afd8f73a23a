import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'

import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem, vrem } from '@/ui/theme/units'
import type { Article } from '../types'
import type { ArticlePresses } from '../useArticlePresses'
import { Cover } from './Cover'
import { FavouriteButton } from './FavouriteButton'

const ReadingTime = ({ time }: { time: Article['readTime'] }) => (
  <View style={styles.readingTime}>
    <LocalisedText
      translationKey="app.articles.list.readTimeText"
      typography="extraSmallDescription"
    />
    <LocalisedText
      translationKey="app.articles.list.timeInfo"
      options={{ time }}
      typography="extraSmallDescriptionSemiBold"
    />
  </View>
)

/** An article as a row of a list. */
export const ArticleCard = memo(
  ({ item, onItemPress, setFavouriteArticle }: ArticlePresses & { item: Article }) => (
    <Animated.View entering={FadeIn} style={styles.place}>
      <PressableCard
        onPress={() => onItemPress(item.articleId)}
        style={styles.card}
        testID={`article-${item.header}`}
      >
        <Cover address={item.thumbnailUrl} style={styles.thumbnail} />
        <View style={styles.texts}>
          <LocalisedText
            verbatim={item.header}
            typography="descriptionSemiBold"
            numberOfLines={2}
          />
          <LocalisedText
            verbatim={item.snippet}
            typography="extraSmallDescription"
            numberOfLines={2}
          />
          {!!item.readTime && <ReadingTime time={item.readTime} />}
        </View>
      </PressableCard>
      <FavouriteButton
        article={item}
        onPress={setFavouriteArticle}
        outlineColor="primary_purple"
        style={styles.heart}
        testID={`favouriteIcon-article-${item.header}`}
      />
    </Animated.View>
  ),
)
ArticleCard.displayName = 'ArticleCard'

const styles = StyleSheet.create({
  place: { marginVertical: vrem(6), marginHorizontal: rem(6) },
  card: { flexDirection: 'row' },
  thumbnail: { width: rem(120), minHeight: rem(120) },
  texts: {
    flex: 1,
    justifyContent: 'space-between',
    gap: rem(3),
    paddingVertical: vrem(10),
    paddingHorizontal: rem(15),
  },
  readingTime: { flexDirection: 'row', flexWrap: 'wrap' },
  heart: { position: 'absolute', left: rem(5), bottom: rem(5) },
})
