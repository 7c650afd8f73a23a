import { SMALL_PHONE } from '@e2e/support/inSight'
import type { Journey, JourneyOptions } from '@e2e/support/journey'

/** Prepares a trouble, and gives its switch. */
type Trouble = (journey: Journey) => Promise<(isOn: boolean) => Promise<unknown>>

export type Condition = {
  name: string
  patient: NonNullable<JourneyOptions['signedInAs']>
  trouble?: Trouble
  display?: Pick<JourneyOptions, 'viewport' | 'settings'>
}

const UNPLUGGABLE = `Object.defineProperty(navigator, 'onLine', {
  get: () => sessionStorage.isOffline !== 'true',
})`

// The browser's own offline mode would keep the app from loading, which a phone has on board, and
// does not let go of a page that was loaded under it.
const noNetwork: Trouble = async ({ context, page }) => {
  const app = new URL(page.url()).origin
  let isOffline = false
  await page.addInitScript(UNPLUGGABLE)
  await context.route(
    ({ origin, pathname }) => origin !== app && !pathname.startsWith('/services/sentry'),
    (route) => (isOffline ? route.abort('internetdisconnected') : route.continue()),
  )
  return (isOn) => {
    isOffline = isOn
    return page.evaluate(`sessionStorage.isOffline = ${isOn}`)
  }
}

// A failing health check would put one screen in the place of all.
const ALL_BUT_HEALTH = [{ path: '_health' }, { path: '', status: 500 }]

const failingBackend: Trouble =
  async ({ control }) =>
  (isOn) =>
    isOn ? control.fail(...ALL_BUT_HEALTH) : control.heal()

export const CONDITIONS: Condition[] = [
  { name: 'as usual', patient: 'demo' },
  { name: 'with nothing yet', patient: 'empty' },
  { name: 'without a network', patient: 'demo', trouble: noNetwork },
  { name: 'with a failing backend', patient: 'demo', trouble: failingBackend },
]

/** What is cut or overlaps on these only eyes can tell, so they are taken for the gallery alone. */
export const DISPLAYS: Condition[] = [
  {
    name: 'on a small phone',
    patient: 'demo',
    display: SMALL_PHONE,
  },
  { name: 'in large text', patient: 'demo', display: { settings: { TEXT_SCALE: '1.5' } } },
]
