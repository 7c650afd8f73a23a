/** A page of text that the backend's editors keep. */
export type ContentPage = {
  contentId: string
  header?: string
  /** Markdown. */
  body?: string
  slug?: string
}

/** The pages that were read since the start of the app, by their links. */
export type ContentState = { pages: Record<string, ContentPage> }

export type WithContent = { content: ContentState }
