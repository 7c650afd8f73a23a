import { getUrlParameters } from './tagFilter'
import type { ArticlesState, ListQuery, PageQuery } from './types'

export const PAGE_SIZE = 10

export const isSameList = (one: ListQuery, other: ListQuery | null) =>
  one.tags === other?.tags &&
  one.searchQuery === other.searchQuery &&
  one.searchBy === other.searchBy

/** A search is sent after a pause in typing: by then the field may hold another text. */
export const asksForWantedList = (state: ArticlesState, query: PageQuery) =>
  query.page === 1 &&
  query.tags === getUrlParameters(state.selectedTags) &&
  ['', state.searchQuery].includes(query.searchQuery)

/** A further page no longer fits once the page before has failed, or the list was loaded anew. */
export const continuesList = ({ listQuery, currentPage }: ArticlesState, query: PageQuery) =>
  query.page > 1 && query.page <= currentPage && isSameList(query, listQuery)

/** When articles leave a list, as many move up from the next page into those already loaded. */
export function pagesMovedInto(nextPage: number, articlesGone: number) {
  const first = Math.max(1, nextPage - Math.ceil(articlesGone / PAGE_SIZE))
  return Array.from({ length: Math.max(0, nextPage - first) }, (_, index) => first + index)
}
