import type { ServedArticle } from './library'

export type ListingQuery = {
  page?: string
  tags?: string | string[]
  favourites?: string
  read?: string
  search?: string
  searchBy?: string
}

const PAGE_SIZE = 10

function isFound({ author, header, body }: ServedArticle, { search = '', searchBy }: ListingQuery) {
  const fields = searchBy === 'author' ? [author] : [author, header, body]
  return fields.some((field) => field?.toLowerCase().includes(search.toLowerCase()))
}

function passesFilter(article: ServedArticle, { tags, favourites, read }: ListingQuery) {
  if (read) return !!article.read
  if (favourites) return !!article.favourite
  return !tags || [tags].flat().some((tag) => article.tags.includes(tag))
}

const lastReadFirst = (one: ServedArticle, other: ServedArticle) =>
  String(other.read).localeCompare(String(one.read))

export function matchesOf(articles: ServedArticle[], query: ListingQuery) {
  const matches = articles.filter((one) => passesFilter(one, query) && isFound(one, query))
  return query.read ? matches.sort(lastReadFirst) : matches
}

export const pageOf = (matches: ServedArticle[], { page = '1' }: ListingQuery) =>
  matches.slice((Number(page) - 1) * PAGE_SIZE, Number(page) * PAGE_SIZE)
