import { useIsFocused } from '@react-navigation/core'
import type { PropsWithChildren } from 'react'
import { StatusBar, View } from 'react-native'
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated'

import { SearchBar } from '@/ui/inputs/SearchBar'
import { BookPicture } from '@/ui/pictures/BookPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { articlesListStyles } from '../../components/articlesListStyles'
import { RecentArticlesList } from '../../recent/RecentArticlesList'
import { ArticlesSearch } from '../../search/ArticlesSearch'
import { TagRow } from '../../tagRow/TagRow'
import type { Article, ArticleTag, SelectedTags } from '../../types'
import type { ArticlePresses } from '../../useArticlePresses'
import { ArticleCards } from '../components/ArticleCards'
import type { SearchView } from '../useSearchView'

type Props = {
  articleList: Article[]
  /** The text for which the list was found. */
  answeredQuery?: string
  isLastPage: boolean
  /** What the user has asked for could not be loaded. */
  isListMissing: boolean
  isRetrying: boolean
  selectedTags: SelectedTags
  articlesUnavailable: boolean
  shouldShowRecentArticles: boolean
  search: SearchView
  presses: ArticlePresses
  onTagPress: (tag: ArticleTag) => void
  incrementCurrentPage: () => void
  searchNextPage: () => void
}

const Fading = ({ children }: PropsWithChildren) => (
  <Animated.View entering={FadeInUp} exiting={FadeOutUp} style={articlesListStyles.container}>
    {children}
  </Animated.View>
)

function Body({ search, presses, ...props }: Props) {
  if (props.articlesUnavailable) {
    return (
      <EmptyNotice
        Picture={BookPicture}
        testID="articles-unavailable"
        text="app.articles.unavailable"
      />
    )
  }
  if (search.isBigSearchViewVisible) {
    return (
      <Fading key="search">
        <ArticlesSearch
          answeredQuery={props.answeredQuery}
          articleList={props.articleList}
          isLastPage={props.isLastPage}
          isListMissing={props.isListMissing}
          onArticlePress={presses.onItemPress}
          onAuthorPress={search.onAuthorPress}
          onDonePress={search.onSearchDonePress}
          onTagPress={props.onTagPress}
          searchNextPage={props.searchNextPage}
          searchQuery={search.searchQuery}
          selectedTags={props.selectedTags}
        />
      </Fading>
    )
  }
  const List = props.shouldShowRecentArticles ? RecentArticlesList : ArticleCards
  return (
    <Fading key={props.shouldShowRecentArticles ? 'recent' : 'library'}>
      <List incrementCurrentPage={props.incrementCurrentPage} presses={presses} />
    </Fading>
  )
}

export function ArticlesListContent(props: Props) {
  const { search, selectedTags, onTagPress } = props
  return (
    <View style={articlesListStyles.container} testID="articlesListView">
      {useIsFocused() && <StatusBar barStyle="dark-content" />}
      <SearchBar
        onBlur={search.onSearchBarBlur}
        onChangeText={search.onChangeQuery}
        onFocus={search.onSearchBarFocus}
        onResetText={search.onResetQuery}
        placeholder="app.articles.list.search"
        testID="articlesSearch"
        value={search.searchQuery}
      />
      {!search.isBigSearchViewVisible && (
        <TagRow onTagPress={onTagPress} selectedTags={selectedTags} />
      )}
      {props.isListMissing && !props.articlesUnavailable && (
        <LoadFailure
          isRetrying={props.isRetrying}
          onRetry={search.onSearchAgain}
          style={articlesListStyles.failure}
        />
      )}
      <Body {...props} />
    </View>
  )
}
