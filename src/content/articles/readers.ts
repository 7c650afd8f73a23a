import { boolean, date, figure, id, record, text } from '@/core/reading/readers'
import type { Article } from './types'

export const anArticle = record<Article>(
  { articleId: id },
  {
    header: text,
    snippet: text,
    thumbnailUrl: text,
    imageUrl: text,
    author: text,
    readTime: figure,
    body: text,
    favourite: boolean,
    read: date,
  },
)
