import { useDispatch } from 'react-redux'

import { userAskedToSignOut } from '@/accounts/authentication/actions'
import { trackMixpanelEvent } from '@/core/analytics/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { formatCalendarDate } from '@/core/time/dates'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { shareText } from '@/platform/share'
import { setSelectedScheduleDate } from '@/schedule/events/actions'
import { setSelectedLogDate } from '@/tracking/log/actions'
import type { DrawerRow } from './drawerData'

const invitation = {
  title: 'Share via',
  subject: 'Torvanel Ostiva',
  message: `I’ve been using Torvanel Ostiva to help me with my cancer care and thought you’d benefit from it too ${buildSettings.SHARED_URL}`,
}

/** What a press on a row of the side menu does. */
export function useNavigateToScreen() {
  const dispatch = useDispatch()
  const track = (eventName: string, properties?: Record<string, unknown>) =>
    dispatch(trackMixpanelEvent({ eventName, properties }))

  async function inviteFriend() {
    try {
      track('sharedAppViaLink', await shareText(invitation))
    } catch (error) {
      crashReporting.captureMessage(`Couldn't share the app! Error: ${error}`, { level: 'warning' })
    }
  }

  return (row: DrawerRow) => {
    const route = 'navigationRoute' in row ? row.navigationRoute : undefined
    track('navigatedToRouteFromMenu', { Route: route })
    if (row.id === 'share') return void inviteFriend()
    if (row.id === 'logout') {
      track('signedOutSuccessfully')
      dispatch(userAskedToSignOut())
      return
    }
    const today = { selectedDate: formatCalendarDate(Date.now()) }
    if (row.id === 'mycare') dispatch(setSelectedScheduleDate(today))
    if (row.id === 'log') dispatch(setSelectedLogDate(today))
    globalNavigate(row.id === 'account' ? Route.SettingsRoot : row.navigationRoute)
  }
}
