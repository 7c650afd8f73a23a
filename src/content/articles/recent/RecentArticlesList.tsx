import { SectionList, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { askingForMore } from '@/platform/paging'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { ArticleCard } from '../components/ArticleCard'
import { articlesListStyles } from '../components/articlesListStyles'
import { NothingListed } from '../components/NothingListed'
import { getRecentArticleList } from '../selectors'
import type { ArticlePresses } from '../useArticlePresses'

type Props = { presses: ArticlePresses; incrementCurrentPage: () => void }

const Footer = ({ date }: { date: string }) => (
  <LocalisedText
    translationKey="app.articles.recentList.footer"
    options={{ date }}
    typography="description"
    textAlign="center"
    marginVertical={VerticalSpacing.xxl}
  />
)

/** What the user has read, under the days on which they did. */
export function RecentArticlesList({ presses, incrementCurrentPage }: Props) {
  const days = useSelector(getRecentArticleList)
  const earliest = days.at(-1)
  return (
    <SectionList
      {...askingForMore(incrementCurrentPage)}
      contentContainerStyle={articlesListStyles.contentContainerStyle}
      initialNumToRender={10}
      keyExtractor={({ articleId }) => String(articleId)}
      ListEmptyComponent={NothingListed}
      ListFooterComponent={earliest && <Footer date={earliest.title} />}
      renderItem={({ item }) => <ArticleCard item={item} {...presses} />}
      renderSectionHeader={({ section }) => (
        <LocalisedText
          verbatim={section.title}
          typography="description"
          role="heading"
          style={styles.day}
        />
      )}
      sections={days}
      stickySectionHeadersEnabled={false}
    />
  )
}

const styles = StyleSheet.create({
  day: { marginVertical: VerticalSpacing.s, marginLeft: rem(20) },
})
