import type { Instant } from '@/core/time/instants'

/** A page of text that the backend's editors keep. */
export type ContentPage = {
  contentId: string
  header?: string
  /** Markdown. */
  body?: string
  slug?: string
  imageUrl?: string
  thumbnailUrl?: string
  /** The page in the format of the backend's editors. */
  mobiledoc?: string
}

export type ContentState = {
  /** The pages that were read since the start of the app, by their links. */
  pages: Record<string, ContentPage>
  /** The page that the content screen shows. */
  shownLink: string | null
  videoKQVT: string
  dateSeenKQVTVideoComponent: Instant
}

export type WithContent = { content: ContentState }
