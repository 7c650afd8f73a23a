import { globalIsAt } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { startLateServices } from '@/platform/lateService'

// The first screen draws what it has asked for before the libraries take their time.
const SETTLING_TIME = 1000

let hasFirstScreen = false

/** Brings the libraries of the outside services once the user has a screen to use. */
export function startServicesOnFirstScreen() {
  if (hasFirstScreen || globalIsAt(Route.AuthLoading)) return
  hasFirstScreen = true
  setTimeout(startLateServices, SETTLING_TIME)
}
