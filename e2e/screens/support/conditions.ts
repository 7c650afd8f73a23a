import type { Journey, JourneyOptions } from '@e2e/support/journey'

type Trouble = {
  begin: (journey: Journey) => Promise<unknown>
  end: (journey: Journey) => Promise<unknown>
}

export type Condition = {
  name: string
  patient: NonNullable<JourneyOptions['signedInAs']>
  trouble?: Trouble
  display?: Pick<JourneyOptions, 'viewport' | 'settings'>
}

const UNPLUGGED = `Object.defineProperty(navigator, 'onLine', {
  get: () => !sessionStorage.isOffline,
  configurable: true,
})`

// The browser's own offline mode would keep the app from loading, which a phone has on board, and
// does not let go of a page that was loaded under it.
const noNetwork: Trouble = {
  async begin({ context, page }) {
    const app = new URL(page.url()).origin
    await context.route(
      ({ origin }) => origin !== app,
      (route) => route.abort('internetdisconnected'),
    )
    await page.addInitScript(UNPLUGGED)
    await page.evaluate(`${UNPLUGGED}; sessionStorage.isOffline = true`)
  },
  async end({ context, page }) {
    await page.evaluate('delete sessionStorage.isOffline')
    await context.unrouteAll({ behavior: 'wait' })
  },
}

const failingBackend: Trouble = {
  // A failing health check would put one screen in the place of all.
  begin: ({ control }) => control.fail({ path: '_health' }, { path: '', status: 500 }),
  end: ({ control }) => control.heal(),
}

export const CONDITIONS: Condition[] = [
  { name: 'as usual', patient: 'demo' },
  { name: 'with nothing yet', patient: 'empty' },
  { name: 'without a network', patient: 'demo', trouble: noNetwork },
  { name: 'with a failing backend', patient: 'demo', trouble: failingBackend },
]

/** What is cut or overlaps on these only eyes can tell, so they are taken for the gallery alone. */
export const DISPLAYS: Condition[] = [
  { name: 'on a small phone', patient: 'demo', display: { viewport: { width: 320, height: 568 } } },
  { name: 'in large text', patient: 'demo', display: { settings: { TEXT_SCALE: '1.5' } } },
]
