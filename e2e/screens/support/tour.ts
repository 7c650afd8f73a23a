import assert from 'node:assert/strict'
import type { Locator } from 'playwright-core'

import { journey } from '@e2e/support/journey'
import type { Journey, JourneyOptions } from '@e2e/support/journey'
import { findBarriers } from './barriers'
import { CONDITIONS, DISPLAYS } from './conditions'
import type { Condition } from './conditions'
import { findFlaws } from './flaws'
import { ANIMATION_TIME, photograph } from './photographs'
import { untilAtRest, watchSettling } from './settling'
import { findSlips } from './slips'

const IS_GALLERY = !!process.env.GALLERY
const LOOKS = 5
// In trouble they never cease, and would lie over every header.
const NO_TOASTS = '[data-testid$=ToastView] { display: none }'

export type Tour = Journey & {
  /** Inspects the screen that this sign tells, once it has settled. */
  look: (name: string, sign: Locator) => Promise<void>
  /** Lifts the trouble for the way to a screen that only an answer leads to. */
  untroubled: (steps: () => Promise<unknown>) => Promise<void>
  /** Takes such a way as far as the screen's sign, and inspects the screen. */
  reach: (name: string, sign: Locator, steps: () => Promise<unknown>) => Promise<void>
  isTroubled: boolean
  isEmpty: boolean
}

type TourOptions = Omit<JourneyOptions, 'signedInAs'> & { isSignedOut?: boolean }
type Way = (tour: Tour) => Promise<void>

const fileName = (words: string) => words.replace(/\W+/g, '-')

async function takeTour(title: string, way: Way, condition: Condition, given: Journey) {
  const { page } = given
  const { trouble, display } = condition
  const settled = watchSettling(page)
  const switchTrouble = await trouble?.(given)
  const firstSeenOn = new Map<string, string>()

  /** Looks again at what it finds: halfway through an animation a screen is blank, or says all twice. */
  async function findLasting(looks = LOOKS): Promise<string[]> {
    const barriers = trouble || display ? [] : await findBarriers(page)
    const found = [...(await findFlaws(page)), ...(await findSlips(page)), ...barriers]
    if (looks === 1 || found.every((flaw) => firstSeenOn.has(flaw))) return found
    await page.waitForTimeout(ANIMATION_TIME)
    return findLasting(looks - 1)
  }

  async function look(name: string, sign: Locator) {
    await sign.filter({ visible: true }).first().waitFor()
    await settled()
    for (const flaw of await findLasting()) {
      if (!firstSeenOn.has(flaw)) firstSeenOn.set(flaw, name)
    }
    if (!IS_GALLERY) return
    const path = ['test-results/gallery', ...[title, condition.name, name].map(fileName)].join('/')
    await photograph(page, path)
  }

  async function untroubled(steps: () => Promise<unknown>) {
    await switchTrouble?.(false)
    await steps()
    await settled()
    await switchTrouble?.(true)
  }

  async function reach(name: string, sign: Locator, steps: () => Promise<unknown>) {
    await untroubled(() => steps().then(() => sign.filter({ visible: true }).first().waitFor()))
    await look(name, sign)
  }

  if (switchTrouble) {
    // The phone keeps what an earlier, untroubled use has left on it.
    await page.getByRole('button').first().waitFor()
    await untilAtRest(given, settled)
    await switchTrouble(true)
    await page.reload()
    await page.addStyleTag({ content: NO_TOASTS })
  }
  await way({
    ...given,
    look,
    untroubled,
    reach,
    isTroubled: !!trouble,
    isEmpty: condition.patient === 'empty',
  })
  const found = [...firstSeenOn].map(([flaw, name]) => `${name}: ${flaw}`)
  assert.ok(found.length === 0, found.join('\n'))
}

/**
 * Opens screens one after the other, once under each condition: none may be blank, spin without
 * end, show a raw value, have something else to press right below its main button, or bar a screen
 * reader. `npm run gallery` also photographs them.
 */
export function tour(title: string, way: Way, { isSignedOut, ...options }: TourOptions = {}) {
  for (const condition of IS_GALLERY ? [...CONDITIONS, ...DISPLAYS] : CONDITIONS) {
    if (isSignedOut && condition.patient === 'empty') continue
    journey(`${title}, ${condition.name}`, (given) => takeTour(title, way, condition, given), {
      ...options,
      ...condition.display,
      settings: { ...options.settings, ...condition.display?.settings },
      signedInAs: isSignedOut ? undefined : condition.patient,
    })
  }
}
