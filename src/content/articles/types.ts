import type { Instant } from '@/core/time/instants'
import type { TranslationKey } from '@/i18n/types'

export type ArticleId = string | number

export type Article = {
  articleId: ArticleId
  header?: string | null
  snippet?: string | null
  thumbnailUrl?: string | null
  imageUrl?: string | null
  author?: string | null
  /** Whole minutes. */
  readTime?: number | string | null
  /** Markdown. */
  body?: string | null
  favourite?: boolean
  /** When the user last read it. */
  read?: Instant | null
}

/** What a press on a heart asks for. */
export type FavouriteWish = { articleId: ArticleId; isFavourite: boolean }

export type ListedTag = { id: string; title: TranslationKey }
export type ArticleTag = ListedTag | { id: 'FAVOURITE'; title: 'FAVOURITE' }

/** In the order of choosing; without any, all articles are listed. */
export type SelectedTags = Record<string, ArticleTag>

export type ArticleSearch = { searchQuery: string; searchBy?: 'author' }

/** Which list is asked for. `tags` is the ready-made part of the address. */
export type ListQuery = ArticleSearch & { tags: string }

export type PageQuery = ListQuery & { page: number }

export type ArticlesState = {
  articleList: Article[]
  /** The request that filled the list, which its later pages repeat. */
  listQuery: ListQuery | null
  /** The list that was asked for last, and may still be on its way. */
  wantedQuery: ListQuery | null
  /** The last page asked for. */
  currentPage: number
  isLastPage: boolean
  totalCount: number
  selectedTags: SelectedTags
  searchQuery: string
  /** What the search finds stands in the place of the library. */
  isSearchViewVisible: boolean
  selectedArticleId: ArticleId | null
  currentArticle: Partial<Article>
  isConfirmationDisplayed: boolean
  confirmationMessage: TranslationKey
  /** A link of an article has led to the browser, and the app has not been in front since. */
  isArticleOpenedExternally: boolean
}

export type WithArticles = { articles: ArticlesState }
