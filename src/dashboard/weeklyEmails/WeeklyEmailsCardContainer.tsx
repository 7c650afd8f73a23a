import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { patchUserDataRequest } from '@/accounts/user/requests'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { toInstant } from '@/core/time/instants'
import { setDateFirstSeenWeeklyEmails, setWeeklyEmailsCardPressed } from './actions'
import { getAreWeeklyEmailsOffered, getDateFirstSeenWeeklyEmails } from './selectors'
import { WeeklyEmailsCard } from './WeeklyEmailsCard'

/** Offers the weekly e-mails in the first days on this phone. */
export function WeeklyEmailsCardContainer() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const [drawnAt] = useState(Date.now)
  const firstSeen = useSelector(getDateFirstSeenWeeklyEmails)
  const isOffered = useSelector(getAreWeeklyEmailsOffered(drawnAt))

  useEffect(() => {
    if (!firstSeen) dispatch(setDateFirstSeenWeeklyEmails(toInstant(drawnAt)))
  }, [dispatch, drawnAt, firstSeen])

  function optIn() {
    dispatch(patchUserDataRequest({ weeklyEmailConsent: true }))
    trackEvent('allowedWeeklyEmails')
    dispatch(setWeeklyEmailsCardPressed())
    globalNavigate(Route.SettingsNotificationsSettings)
  }

  return isOffered && <WeeklyEmailsCard onPress={optIn} />
}
