import type { Page } from 'playwright-core'

import { Library } from '@e2e/articles/pages/Library'
import { Home } from '@e2e/dashboard/pages/Home'
import { Reports } from '@e2e/reports/pages/Reports'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import type { Bench, Patient } from './bench'
import { printFigure, printHeading } from './figures'
import { settle } from './stopwatch'

const ROUNDS = 5

async function goRound(page: Page) {
  await settle(page, () => DailySchedule.open(page))
  for (const tab of [DailyLog, Reports, Library, Home]) {
    await settle(page, () => new tab(page).open())
  }
}

/** What the page holds on to when all garbage is gone. */
async function heldBy(page: Page) {
  const session = await page.context().newCDPSession(page)
  // What one collection frees of the document, only the next frees of the scripts.
  for (let pass = 0; pass < 2; pass += 1) await session.send('HeapProfiler.collectGarbage')
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters')
  await session.detach()
  return { bytes: usedSize, nodes, listeners: jsEventListeners }
}

async function printGrowth(bench: Bench, patient: Patient) {
  const page = await bench.openSignedIn(patient)
  await goRound(page)
  const before = await heldBy(page)
  for (let round = 0; round < ROUNDS; round += 1) await goRound(page)
  const after = await heldBy(page)
  await page.close()
  const percent = ((after.bytes / before.bytes - 1) * 100).toFixed(1)
  const more = `${after.nodes - before.nodes} nodes, ${after.listeners - before.listeners} listeners`
  printFigure(before.bytes / 1000, `kB  grows by ${percent} % (${more})  ${patient}`)
}

export async function measureHeap(bench: Bench) {
  printHeading(`Heap after a first round through all tabs, and its growth over ${ROUNDS} more`)
  await printGrowth(bench, 'demo')
  await printGrowth(bench, 'heavy')
}
