import type { ContentPage, WithContent } from './types'

export const getContentPage =
  (contentLink: string) =>
  ({ content }: WithContent): ContentPage | undefined =>
    content.pages[contentLink]
