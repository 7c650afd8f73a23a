import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { cardFrame } from '@/ui/cards/cardFrame'
import { Carousel } from '@/ui/cards/Carousel'
import { EyePicture } from '@/ui/pictures/EyePicture'
import { BlockTitle } from '@/ui/text/BlockTitle'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import type { Article } from '../types'
import type { ArticlePresses } from '../useArticlePresses'
import { TopArticleCard, topCardSize } from './TopArticleCard'

type Props = ArticlePresses & {
  label?: TranslationKey
  topArticles: Article[]
  /** What the last card says of the library that it leads to. */
  readMoreText: string
  onSeeAllPress: () => void
}

/** A carousel of articles that ends in the way to more of them. */
export const TopArticles = ({
  label = 'app.dashboard.topArticles.title',
  topArticles,
  readMoreText,
  onSeeAllPress,
  ...presses
}: Props) => (
  <View testID="suggested-articles">
    <BlockTitle label={label} />
    <Carousel>
      {topArticles.map((article) => (
        <TopArticleCard key={article.articleId} item={article} {...presses} />
      ))}
      <View style={[cardFrame.card, topCardSize, styles.readMore]}>
        <EyePicture size={rem(70)} />
        <LocalisedText
          verbatim={readMoreText}
          typography="description"
          textAlign="center"
          marginTop={rem(16)}
        />
        <PrimaryButton onPress={onSeeAllPress} title="app.dashboard.topArticles.readMore" />
      </View>
    </Carousel>
  </View>
)

const styles = StyleSheet.create({
  readMore: { alignItems: 'center', justifyContent: 'center', padding: rem(20) },
})
