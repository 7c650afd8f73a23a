import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { carouselItemWidth } from '@/ui/cards/Carousel'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { Cover } from '../components/Cover'
import { FavouriteButton } from '../components/FavouriteButton'
import type { Article } from '../types'
import type { ArticlePresses } from '../useArticlePresses'

export const topCardSize = { width: carouselItemWidth, minHeight: 350 }

export const TopArticleCard = memo(
  ({ item, onItemPress, setFavouriteArticle }: ArticlePresses & { item: Article }) => (
    <View style={topCardSize}>
      <PressableCard
        aria-label={item.header ?? undefined}
        onPress={() => onItemPress(item.articleId)}
        style={styles.card}
      >
        <Cover address={item.thumbnailUrl} style={styles.band}>
          <LocalisedText
            verbatim={item.header}
            typography="h2"
            color="primary_white"
            numberOfLines={2}
          />
        </Cover>
        <View style={styles.panel}>
          {!!item.author && (
            <LocalisedText
              translationKey="app.dashboard.topArticles.source"
              options={{ author: item.author }}
              typography="smallDescriptionItalic"
            />
          )}
          <LocalisedText verbatim={item.snippet} typography="description" numberOfLines={3} />
          <LocalisedText
            translationKey="app.dashboard.topArticles.continue"
            typography="smallDescriptionSemiBoldItalic"
            color="primary_purple"
          />
        </View>
      </PressableCard>
      <FavouriteButton
        article={item}
        filledColor="primary_purple"
        onPress={setFavouriteArticle}
        style={styles.heart}
      />
    </View>
  ),
)
TopArticleCard.displayName = 'TopArticleCard'

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  band: { flexGrow: 1, minHeight: 120, paddingHorizontal: rem(20), paddingVertical: rem(12) },
  panel: { gap: rem(14), padding: rem(20) },
  heart: { position: 'absolute', right: rem(10), bottom: rem(9) },
})
