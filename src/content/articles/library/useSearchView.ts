import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { setIsSearchViewVisible, setSearchArticlesQuery } from '../actions'
import { getArticlesRequest } from '../requests'
import { getIsSearchViewVisible, getSearchQuery, getWantedQuery } from '../selectors'

/** The search field, and the view that it opens in the library's place. */
export function useSearchView() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const searchQuery = useSelector(getSearchQuery)
  const wantedQuery = useSelector(getWantedQuery)
  // The keyboard would stay over an article that is opened from the results.
  useFocusEffect(useCallback(() => () => Keyboard.dismiss(), []))

  const onSearchDonePress = () => {
    dispatch(setIsSearchViewVisible(false))
    Keyboard.dismiss()
  }
  const onChangeQuery = (text: string) => dispatch(setSearchArticlesQuery({ searchQuery: text }))

  return {
    searchQuery,
    isBigSearchViewVisible: useSelector(getIsSearchViewVisible),
    onChangeQuery,
    onSearchDonePress,
    onResetQuery: () => onChangeQuery(''),
    onSearchAgain: () => wantedQuery && dispatch(getArticlesRequest({ ...wantedQuery, page: 1 })),
    onSearchBarFocus: () => dispatch(setIsSearchViewVisible(true)),
    onSearchBarBlur() {
      if (searchQuery === '') onSearchDonePress()
      trackEvent('searchedArticle')
    },
    onAuthorPress: useLatestCallback((author: string) => {
      dispatch(setSearchArticlesQuery({ searchQuery: author, searchBy: 'author' }))
      Keyboard.dismiss()
    }),
  }
}

export type SearchView = ReturnType<typeof useSearchView>
