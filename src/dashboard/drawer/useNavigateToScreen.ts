import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { isTabRoute } from '@/core/navigation/tabs'
import { userAskedToSignOut } from '@/core/signIn/actions'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { shareText } from '@/platform/share'
import { useLeaveReports } from '@/reports/period/usePeriodReset'
import { useLearnAboutTheApp } from '../information/useLearnAboutTheApp'
import { useOpenTabOnToday } from '../tabs/useOpenTabOnToday'
import type { DrawerRow } from './drawerData'

const invitation = {
  title: 'Share via',
  subject: 'Torvanel Ostiva',
  message: `I’ve been using Torvanel Ostiva to help me with my cancer care and thought you’d benefit from it too ${buildSettings.SHARED_URL}`,
}

function reportFailedShare(error: unknown) {
  if (Platform.OS !== 'ios') return
  // The JSON of an Error would leave its message out.
  const isRecord = typeof error === 'object' && !(error instanceof Error)
  const cause = isRecord ? JSON.stringify(error) : String(error)
  crashReporting.captureMessage(`Couldn't share the app! Error: ${cause}`, { level: 'warning' })
}

/** What a press on a row of the side menu does. */
export function useNavigateToScreen() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const leaveReports = useLeaveReports()
  const openTabOnToday = useOpenTabOnToday()
  const learnAboutTheApp = useLearnAboutTheApp()

  async function inviteFriend() {
    try {
      trackEvent('sharedAppViaLink', await shareText(invitation))
    } catch (error) {
      reportFailedShare(error)
    }
  }

  return (row: DrawerRow) => {
    const route = 'navigationRoute' in row ? row.navigationRoute : undefined
    trackEvent('navigatedToRouteFromMenu', { Route: route })
    if (row.id === 'share') return void inviteFriend()
    if (row.id === 'logout') {
      trackEvent('signedOutSuccessfully')
      dispatch(userAskedToSignOut())
      return
    }
    leaveReports(route)
    if (row.id === 'faq') return learnAboutTheApp({ Route: route })
    if (isTabRoute(row.navigationRoute)) return openTabOnToday(row.navigationRoute)
    globalNavigate(row.id === 'account' ? Route.SettingsRoot : row.navigationRoute)
  }
}
