import type { DateLike } from '@/core/time/dates'
import { elapsed } from '@/core/time/elapsed'
import type { ContentPage, WithContent } from './types'

const DAYS_OF_THE_VIDEO = 5

/** The page of a link once it is loaded. */
export const getContentPage =
  (contentLink: string) =>
  ({ content }: WithContent): ContentPage | undefined =>
    content.pages[contentLink]

/** The page that was last asked for by `getContent`, once it is loaded. */
export const getShownContent = (state: WithContent) =>
  state.content.shownLink ? getContentPage(state.content.shownLink)(state) : undefined

export const getKQVTVideo = ({ content }: WithContent) => content.videoKQVT
export const getDateSeenKQVTVideoComponent = ({ content }: WithContent) =>
  content.dateSeenKQVTVideoComponent

export function getShouldShowKQVTVideoComponent(state: WithContent, now: DateLike) {
  const firstSeen = getDateSeenKQVTVideoComponent(state)
  return !!firstSeen && elapsed('day', firstSeen, now) < DAYS_OF_THE_VIDEO
}
