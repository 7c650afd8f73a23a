import type { Ref } from 'react'

export type PageHandle = {
  /** Calls the page's own function `receive` with the text. */
  send: (text: string) => void
}

/** A page of the app's own making, drawn inside a screen. */
export type PageFrameProps = {
  ref?: Ref<PageHandle>
  /** What a screen reader calls it. */
  name: string
  html: string
  /** The page speaks by `ReactNativeWebView.postMessage`. */
  onMessage: (text: string) => void
  onError: (error: unknown) => void
  androidLayerType?: 'none' | 'software' | 'hardware'
}
