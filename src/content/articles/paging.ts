import { getUrlParameters } from './tagFilter'
import type { ArticlesState, PageQuery } from './types'

/** Answers overtake each other; a first page counts only while nothing newer was asked or shown. */
export function startsWantedList(state: ArticlesState, query: PageQuery) {
  const isOvertaken = (query.requestNumber ?? 0) < (state.listQuery?.requestNumber ?? 0)
  return (
    query.page === 1 &&
    !isOvertaken &&
    query.tags === getUrlParameters(state.selectedTags) &&
    ['', state.searchQuery].includes(query.searchQuery)
  )
}

/** A page beyond the count follows one that failed, or a list that has been loaded anew. */
export const continuesList = ({ listQuery, currentPage }: ArticlesState, query: PageQuery) =>
  query.page > 1 &&
  query.page <= currentPage &&
  query.tags === listQuery?.tags &&
  query.searchQuery === listQuery.searchQuery &&
  query.searchBy === listQuery.searchBy
