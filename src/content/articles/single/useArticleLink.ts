import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { crashReporting } from '@/platform/crashReporting'
import { openLink } from '@/platform/links'
import { setIsArticleOpenedExternally } from '../actions'
import type { ArticleId } from '../types'

const withScheme = (url: string) => (url.startsWith('www.') ? `https://${url}` : url)

/** Opens a link of an article's text outside the app, as a part of the same session. */
export function useArticleLink(articleId: ArticleId) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  return (url: string) => {
    dispatch(setIsArticleOpenedExternally(true))
    openLink(withScheme(url)).catch((error) => {
      // The user has not left, so the next time they do, the session ends as usual.
      dispatch(setIsArticleOpenedExternally(false))
      const tags = { url, articleId: String(articleId) }
      crashReporting.captureException(error, { level: 'warning', tags })
    })
    trackEvent('clickedonArticleLink', { articleId, url })
  }
}
