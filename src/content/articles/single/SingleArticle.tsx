import { StyleSheet, TouchableOpacity, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { device } from '@/platform/device'
import { linkKeys } from '@/platform/pressableText'
import { useMeasuredHeight } from '@/ui/hooks/useMeasuredHeight'
import { Markdown } from '@/ui/markdown/Markdown'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { Cover } from '../components/Cover'
import { FavouriteButton } from '../components/FavouriteButton'
import type { Article, FavouriteWish } from '../types'
import { WayBack } from './WayBack'

type Props = {
  article: Article
  onAuthorPress: (author: string) => void
  onLinkPress: (url: string) => void
  setFavouriteArticle: (wish: FavouriteWish) => void
}

const AuthorLink = ({ author, onPress }: { author: string; onPress: () => void }) => (
  <TouchableOpacity
    {...linkKeys(onPress)}
    onPress={onPress}
    accessibilityRole="link"
    style={styles.author}
  >
    <LocalisedText
      verbatim={author}
      typography="smallDescriptionBold"
      color="primary_white"
      style={styles.underlined}
      testID="articleAuthor"
    />
  </TouchableOpacity>
)

export function SingleArticle({ article, onAuthorPress, onLinkPress, setFavouriteArticle }: Props) {
  const { author } = article
  const minutes = Number(article.readTime)
  const backButtonTop = useSafeAreaInsets().top + rem(20)
  const [pictureHeight, measurePicture] = useMeasuredHeight()
  const y = useSharedValue(0)
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    y.set(contentOffset.y)
  })
  return (
    <View style={styles.screen}>
      <WayBack pictureHeight={pictureHeight} top={backButtonTop} y={y} />
      <Animated.ScrollView
        onScroll={followScroll}
        scrollEventThrottle={16}
        testID="singleArticleView"
      >
        <View onLayout={measurePicture}>
          <Cover
            address={article.imageUrl}
            style={[styles.cover, { paddingTop: backButtonTop + rem(60) }]}
            testID="articleImage"
          >
            <LocalisedText
              verbatim={article.header}
              typography="screenTitle"
              color="primary_white"
              role="heading"
              testID="articleHeader"
            />
            {!!author && <AuthorLink author={author} onPress={() => onAuthorPress(author)} />}
          </Cover>
        </View>
        <View style={styles.facts}>
          <FavouriteButton article={article} onPress={setFavouriteArticle} testID="SaveArticle" />
          {minutes > 0 && (
            <LocalisedText
              translationKey="app.articles.single.timeInfo_html"
              options={{ count: minutes }}
              typography="smallDescription"
              testID="articleReadTime"
            />
          )}
        </View>
        <View style={styles.body} testID="articleBody">
          <Markdown markdownBody={article.body} onLinkPress={onLinkPress} />
        </View>
      </Animated.ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  cover: { minHeight: vrem(320), paddingHorizontal: Spacing.screenX, paddingBottom: rem(18) },
  author: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  underlined: { textDecorationLine: 'underline' },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: VerticalSpacing.s,
    paddingHorizontal: device.isTablet ? Spacing.screenX : rem(30),
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_3,
  },
  body: { paddingHorizontal: Spacing.screenX, paddingVertical: VerticalSpacing.l },
})
