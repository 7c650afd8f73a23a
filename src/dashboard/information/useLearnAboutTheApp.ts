import { useDispatch } from 'react-redux'

import { LEARN_ABOUT_THE_APP_CONTENT } from '@/content/pages/links'
import { getContentRequest } from '@/content/pages/requests'
import type { EventProperties } from '@/core/analytics/actions'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'

/** Opens the instructions for use. */
export function useLearnAboutTheApp() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  return (properties?: EventProperties) => {
    dispatch(getContentRequest({ contentLink: LEARN_ABOUT_THE_APP_CONTENT }))
    globalNavigate(Route.LearnAboutTheApp)
    trackEvent('openedLearnAboutThisApp', properties)
  }
}
