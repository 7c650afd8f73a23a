import type { Locator, Page } from 'playwright-core'

import { SLOWDOWN, slowDown } from './bench'
import type { Bench } from './bench'
import { median, printFigure, printHeading } from './figures'
import { settle } from './stopwatch'

/** Something that a patient does again and again. */
export type Scene = {
  name: string
  /** From wherever the scene before has left the app. */
  enter?: (page: Page) => Promise<unknown>
  /** Before each run. */
  prepare?: (page: Page) => Promise<unknown>
  time: (page: Page, run: number) => Promise<number>
  /** The real content: a run after which it is not there gives no figure. */
  shows: (page: Page) => Locator
  /** After each run. */
  undo?: (page: Page) => Promise<unknown>
  leave?: (page: Page) => Promise<unknown>
}

async function timeScene(page: Page, scene: Scene, runs: number) {
  const { enter, prepare, time, shows, undo, leave } = scene
  const times = []
  if (enter) await settle(page, () => enter(page))
  for (let run = 0; run < runs; run += 1) {
    if (prepare) await settle(page, () => prepare(page))
    times.push(await time(page, run))
    if (!(await shows(page).first().isVisible())) throw new Error(`There is no ${shows(page)}`)
    if (undo) await settle(page, () => undo(page))
  }
  if (leave) await settle(page, () => leave(page))
  return median(times)
}

async function timeScenes(page: Page, scenes: Scene[], runs: number) {
  const times = []
  await slowDown(page)
  for (const scene of scenes) times.push(await timeScene(page, scene, runs))
  await page.close()
  return times
}

/** Prints how long each scene takes the demo patient, and how long the heavy one. */
export async function measureScenes(bench: Bench, title: string, scenes: Scene[], runs: number) {
  const demo = await timeScenes(await bench.openSignedIn('demo'), scenes, runs)
  const heavy = await timeScenes(await bench.openSignedIn('heavy'), scenes, runs)
  printHeading(`${title}, median of ${runs} at ${SLOWDOWN}x slowdown`)
  scenes.forEach(({ name }, place) => {
    const ofHeavy = `${Math.round(heavy[place])}`.padStart(5)
    const ratio = (heavy[place] / demo[place]).toFixed(2)
    printFigure(demo[place], `ms demo ${ofHeavy} ms heavy  ${ratio} x  ${name}`)
  })
}
