import { useDispatch } from 'react-redux'

import { LEARN_ABOUT_THE_APP_CONTENT } from '@/content/pages/links'
import { getContentRequest } from '@/content/pages/requests'
import { trackMixpanelEvent } from '@/core/analytics/actions'
import type { EventProperties } from '@/core/analytics/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'

/** Opens the instructions for use. */
export function useLearnAboutTheApp() {
  const dispatch = useDispatch()
  return (properties?: EventProperties) => {
    dispatch(getContentRequest({ contentLink: LEARN_ABOUT_THE_APP_CONTENT }))
    globalNavigate(Route.LearnAboutTheApp)
    dispatch(trackMixpanelEvent({ eventName: 'openedLearnAboutThisApp', properties }))
  }
}
