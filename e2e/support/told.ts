import type { Told } from '@backend/core/analyticsRoutes'
import type { Journey } from './journey'

// The libraries send what they have gathered every ten seconds.
const GATHERING_TIME = 11_000

/** Moves the page's clock until the services have heard enough. */
export async function waitForTold({ page, control }: Journey, isEnough: (told: Told) => boolean) {
  for (let attempt = 0; attempt < 20; attempt += 1) {
    await page.clock.fastForward(GATHERING_TIME)
    await new Promise((resolve) => setTimeout(resolve, 100))
    const told = await control.told()
    if (isEnough(told)) return told
  }
  throw new Error(`The services heard only ${JSON.stringify(await control.told(), null, 2)}`)
}

export const eventsOf = ({ events }: Told, name: string) =>
  events.filter(({ event }) => event === name).map(({ properties }) => properties)
