import type { Article, FavouriteWish } from './types'

export const addedArticleMessage = 'app.articles.message.add'
export const removedArticleMessage = 'app.articles.message.remove'

/** For reducers, as it changes the articles in place: sets the heart that the backend has confirmed. */
export function markFavourite(
  articles: Partial<Article>[],
  { articleId, isFavourite }: FavouriteWish,
) {
  for (const article of articles) {
    if (article.articleId === articleId) article.favourite = isFavourite
  }
}
