import { reloadAppAsync } from 'expo'

import { getTimezone } from '../device'

// The engine keeps to the zone in which the app's code began to run.
const zoneOfDates = getTimezone()

// A phone that cannot start the app anew may say nothing.
const LONGEST_RESTART = 5000
const waitForRestart = () => new Promise<void>((resolve) => setTimeout(resolve, LONGEST_RESTART))

let restart: Promise<void> | undefined

/**
 * Goes on if the phone is still in the zone of the app's dates. After a journey the app starts
 * anew: it would take the wrong day for today, and log doses at the wrong time.
 */
export function goOnInPhonesZone(goOn: () => void) {
  if (getTimezone() === zoneOfDates) return goOn()
  restart ??= reloadAppAsync("The phone's time zone has changed").then(waitForRestart, () => {})
  restart.then(goOn)
}
