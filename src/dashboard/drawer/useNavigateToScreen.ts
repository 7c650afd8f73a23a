/*
 * Decides what a press on a row of the side menu does. Each press is tracked first, with an
 * undefined route for a row that has none. Sharing and tab routes are then dealt with directly,
 * while signing out and opening other screens are wrapped in a callback and handed to
 * conditionallyLeaveConfigureMedicationFlow, so neither happens at the press itself.
 */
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
import { conditionallyLeaveConfigureMedicationFlow } from '@/schedule/medicationSetup/leaveGuard/actions'
import { useLearnAboutTheApp } from '../information/useLearnAboutTheApp'
import { useTabPress } from '../tabs/useTabPress'
import type { DrawerRow } from './drawerData'

/**
 * The rows that have a route, so that open can read it without a check.
 */
type ScreenRow = Extract<DrawerRow, { navigationRoute: unknown }>

const invitation = {
  title: 'Share via',
  subject: 'Torvanel Ostiva',
  message: `I’ve been using Torvanel Ostiva to help me with my cancer care and thought you’d benefit from it too ${buildSettings.SHARED_URL}`,
}

function reportFailedShare(error: unknown) {
  // On other platforms a failed share is dropped without a report.
  if (Platform.OS !== 'ios') return
  // The JSON of an Error would leave its message out.
  const isRecord = typeof error === 'object' && !(error instanceof Error)
  // A plain object goes through JSON because String would make it "[object Object]".
  const cause = isRecord ? JSON.stringify(error) : String(error)
  crashReporting.captureMessage(`Couldn't share the app! Error: ${cause}`, { level: 'warning' })
}

/** What a press on a row of the side menu does. */
export function useNavigateToScreen() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const pressTab = useTabPress()
  const learnAboutTheApp = useLearnAboutTheApp()

  async function inviteFriend() {
    try {
      // The event waits for the share and carries its result; a rejected share skips it and ends
      // in the catch.
      trackEvent('sharedAppViaLink', await shareText(invitation))
    } catch (error) {
      reportFailedShare(error)
    }
  }

  function signOut() {
    trackEvent('signedOutSuccessfully')
    dispatch(userAskedToSignOut())
  }
  const open = (row: ScreenRow) => {
    if (row.id === 'faq') learnAboutTheApp({ Route: row.navigationRoute })
    else globalNavigate(row.id === 'account' ? Route.SettingsRoot : row.navigationRoute)
  }

  return (row: DrawerRow) => {
    const route = 'navigationRoute' in row ? row.navigationRoute : undefined
    trackEvent('navigatedToRouteFromMenu', { Route: route })
    // The promise can be dropped, as inviteFriend catches a failed share itself.
    if (row.id === 'share') return void inviteFriend()
    if (route && isTabRoute(route)) return pressTab(route)
    // The share row has returned above, so any row but logout has a route here and fits open.
    const leave = row.id === 'logout' ? signOut : () => open(row)
    dispatch(conditionallyLeaveConfigureMedicationFlow(leave))
  }
}
