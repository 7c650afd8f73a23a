import { memo } from 'react'

import type { Article, ArticleId } from '../types'
import { ArticleTextLine } from './ArticleTextLine'
import { CategoryHeader } from './CategoryHeader'
import { findInArticles } from './matching'

type Props = {
  articleList: Article[]
  highlightedText: string
  /** The articles are what the backend has found for the text, and not an earlier list. */
  isAnswer: boolean
  onArticlePress: (articleId: ArticleId) => void
  onAuthorPress: (author: string) => void
}

/** What a text finds among the authors, the titles and the snippets of the loaded articles. */
export const FoundArticles = memo(
  ({ articleList, highlightedText, isAnswer, onArticlePress, onAuthorPress }: Props) => {
    const { authors, titles, texts } = findInArticles(articleList, highlightedText, isAnswer)
    return (
      <>
        {authors.length > 0 && <CategoryHeader label="app.articles.search.articlesAuthors" />}
        {authors.map((author) => (
          <ArticleTextLine
            key={`searchArticlesAuthor_${author}`}
            highlightedText={highlightedText}
            onPress={() => onAuthorPress(author)}
            text={author}
          />
        ))}
        {titles.length > 0 && <CategoryHeader label="app.articles.search.articlesTitles" />}
        {titles.map(({ articleId, header }) => (
          <ArticleTextLine
            key={`searchArticlesTitles_${articleId}`}
            highlightedText={highlightedText}
            noCharacterLimit
            onPress={() => onArticlePress(articleId)}
            text={header}
          />
        ))}
        {texts.length > 0 && <CategoryHeader label="app.articles.search.articlesText" />}
        {texts.map(({ articleId, snippet }) => (
          <ArticleTextLine
            key={`searchArticlesText_${articleId}`}
            highlightedText={highlightedText}
            onPress={() => onArticlePress(articleId)}
            testID={`article-search-result-${snippet}`}
            text={snippet}
          />
        ))}
      </>
    )
  },
)
FoundArticles.displayName = 'FoundArticles'
