import { record, text, word } from '@/core/reading/readers'
import type { ContentPage } from './types'

export const aPage = record<ContentPage>(
  { contentId: word },
  {
    header: text,
    body: text,
    slug: text,
    imageUrl: text,
    thumbnailUrl: text,
    mobiledoc: text,
  },
)
