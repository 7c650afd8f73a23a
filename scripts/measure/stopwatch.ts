import type { Page } from 'playwright-core'

// A rest is counted in looks: by the clock, a page that is hard at work would seem to rest.
const LOOKS_AT_REST = 5
const BETWEEN_LOOKS = 100

/** Runs in the page. Notes each release of a press, and each painted frame with new content in view. */
function watchScreen() {
  const seen = { presses: [] as number[], frames: [] as number[], quietLooks: 0 }
  performance.clearResourceTimings()
  const observer = new MutationObserver((changes) => {
    seen.quietLooks = 0
    const elements = changes
      .flatMap(({ type, addedNodes, target }) => (type === 'childList' ? [...addedNodes] : target))
      .map((node) => (node instanceof Element ? node : node.parentElement))
    // A message that is sent from a frame arrives once that frame is painted.
    const { port1, port2 } = new MessageChannel()
    requestAnimationFrame(() => port1.postMessage(null))
    port2.onmessage = () => {
      const painted = performance.now()
      port2.close()
      const isInView = elements.some((element) => {
        const box = element?.getBoundingClientRect()
        if (!box) return false
        return box.bottom > 0 && box.top < innerHeight && box.right > 0 && box.left < innerWidth
      })
      if (isInView) seen.frames.push(painted)
    }
  })
  observer.observe(document.body, {
    subtree: true,
    childList: true,
    characterData: true,
    // A chart's paths, and the tab in front.
    attributeFilter: ['d', 'aria-selected'],
  })
  addEventListener('pointerup', ({ timeStamp }) => seen.presses.push(timeStamp), {
    capture: true,
    once: true,
  })
  return { seen, observer }
}

/** What happens on the screen from an act until it rests, after the answer from an address if one is named. */
async function record(page: Page, act: () => Promise<unknown>, address = '') {
  const watch = await page.evaluateHandle(watchScreen)
  await act()
  const rested = await page.waitForFunction(
    ([{ seen, observer }, wanted, looks]) => {
      const answers = performance
        .getEntriesByType('resource')
        .filter(({ name }) => wanted && new RegExp(wanted).test(decodeURIComponent(name)))
        .map(({ startTime, duration }) => startTime + duration)
      const isAnswerShown = seen.frames.some((frame) => frame > answers[0])
      const isSpinning = !!document.querySelector('[role=progressbar]')?.checkVisibility()
      if (wanted && (!isAnswerShown || isSpinning)) return false
      if ((seen.quietLooks += 1) <= looks) return false
      observer.disconnect()
      return { ...seen, answers }
    },
    [watch, address, LOOKS_AT_REST] as const,
    { polling: BETWEEN_LOOKS },
  )
  return (await rested.jsonValue()) as Exclude<Awaited<ReturnType<typeof rested.jsonValue>>, false>
}

/** Does something unmeasured, and lets the screen come to rest. */
export const settle = record

function between(start?: number, end?: number) {
  if (start === undefined || end === undefined) throw new Error('The screen showed nothing new')
  return end - start
}

/** Milliseconds from the release of a press to the first frame that shows what it did. */
export async function timePress(page: Page, press: () => Promise<unknown>) {
  const { presses, frames } = await record(page, press)
  return between(
    presses[0],
    frames.find((frame) => frame > presses[0]),
  )
}

/** Milliseconds from the last byte of an answer to the last frame with new content in view. */
export async function timeAnswer(page: Page, ask: () => Promise<unknown>, address: string) {
  const { answers, frames } = await record(page, ask, address)
  return between(
    answers[0],
    frames.findLast((frame) => frame > answers[0]),
  )
}
