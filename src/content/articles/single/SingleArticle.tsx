import { useIsFocused } from '@react-navigation/core'
import { ScrollView, StatusBar, StyleSheet, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { HeaderLeftButtonWithBackground } from '@/core/navigation/header/HeaderLeftButtonWithBackground'
import { device } from '@/platform/device'
import { linkKeys } from '@/platform/pressableText'
import { Markdown } from '@/ui/markdown/Markdown'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Z_INDICES } from '@/ui/theme/layers'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { Cover } from '../components/Cover'
import { FavouriteButton } from '../components/FavouriteButton'
import type { Article, FavouriteWish } from '../types'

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
  return (
    <View style={styles.screen}>
      {useIsFocused() && <StatusBar barStyle="light-content" />}
      <View style={[styles.back, { top: backButtonTop }]}>
        <HeaderLeftButtonWithBackground />
      </View>
      <ScrollView testID="singleArticleView">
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
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  back: { position: 'absolute', left: rem(20), zIndex: Z_INDICES.SINGLE_ARTICLE_BACK_BUTTON },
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
