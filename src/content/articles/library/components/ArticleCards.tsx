import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import Animated, { FadeInLeft } from 'react-native-reanimated'
import { useSelector } from 'react-redux'

import { askingForMore } from '@/platform/paging'
import { ProjectLibrariesContainer } from '@/programmes/articles/ProjectLibrariesContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { ArticleCard } from '../../components/ArticleCard'
import { articlesListStyles } from '../../components/articlesListStyles'
import { NothingListed } from '../../components/NothingListed'
import { getArticleList, getListQuery } from '../../selectors'
import type { Article } from '../../types'
import type { ArticlePresses } from '../../useArticlePresses'

type Props = { presses: ArticlePresses; incrementCurrentPage: () => void }

const Title = () =>
  useSelector(getArticleList).length > 0 && (
    <LocalisedText
      translationKey="app.articles.list.title"
      typography="descriptionSemiBold"
      role="heading"
      style={styles.title}
    />
  )

const Header = () => (
  <Animated.View entering={FadeInLeft}>
    <ProjectLibrariesContainer />
    <Title />
  </Animated.View>
)

/** The pages of the library that have been loaded. */
export function ArticleCards({ presses, incrementCurrentPage }: Props) {
  const list = useRef<FlatList<Article>>(null)
  const listQuery = useSelector(getListQuery)
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [listQuery])

  return (
    <FlatList
      ref={list}
      {...askingForMore(incrementCurrentPage)}
      contentContainerStyle={articlesListStyles.contentContainerStyle}
      data={useSelector(getArticleList)}
      initialNumToRender={10}
      keyExtractor={({ articleId }) => String(articleId)}
      ListEmptyComponent={NothingListed}
      ListHeaderComponent={Header}
      renderItem={({ item }) => <ArticleCard item={item} {...presses} />}
      testID="articlesList"
    />
  )
}

const styles = StyleSheet.create({
  title: { marginVertical: VerticalSpacing.s, marginHorizontal: rem(6) },
})
