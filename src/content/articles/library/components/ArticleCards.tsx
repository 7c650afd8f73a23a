import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import Animated, { FadeInLeft } from 'react-native-reanimated'
import { useDispatch, useSelector } from 'react-redux'

import { askingForMore } from '@/platform/paging'
import { ProjectLibrariesContainer } from '@/programmes/articles/ProjectLibrariesContainer'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { BookPicture } from '@/ui/pictures/BookPicture'
import { HeartPicture } from '@/ui/pictures/HeartPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { resetSelectedTags } from '../../actions'
import { ArticleCard } from '../../components/ArticleCard'
import { articlesListStyles } from '../../components/articlesListStyles'
import { getArticleList, getIsLastPage, getListQuery, getSelectedTags } from '../../selectors'
import { favouriteTagId } from '../../tags'
import type { Article } from '../../types'
import type { ArticlePresses } from '../../useArticlePresses'

type Props = { presses: ArticlePresses; incrementCurrentPage: () => void }

const Header = () => (
  <Animated.View entering={FadeInLeft}>
    <ProjectLibrariesContainer />
    <LocalisedText
      translationKey="app.articles.list.title"
      typography="descriptionSemiBold"
      role="heading"
      style={styles.title}
    />
  </Animated.View>
)

function NothingListed() {
  const hasFavouritesOnly = favouriteTagId in useSelector(getSelectedTags)
  const dispatch = useDispatch()
  return (
    <EmptyNotice
      Picture={hasFavouritesOnly ? HeartPicture : BookPicture}
      text={hasFavouritesOnly ? 'app.articles.list.noFavourites' : 'app.articles.list.empty'}
    >
      <PrimaryButton
        externalStyles={styles.wayOn}
        onPress={() => dispatch(resetSelectedTags())}
        title="app.articles.list.showAll"
      />
    </EmptyNotice>
  )
}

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
      // Until the backend has said so, an empty list only means that its answer is still to come.
      ListEmptyComponent={useSelector(getIsLastPage) ? NothingListed : null}
      ListHeaderComponent={Header}
      renderItem={({ item }) => <ArticleCard item={item} {...presses} />}
      testID="articlesList"
    />
  )
}

const styles = StyleSheet.create({
  wayOn: { marginTop: 0 },
  title: { marginVertical: VerticalSpacing.s, marginHorizontal: rem(6) },
})
