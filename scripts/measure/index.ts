import { openBench } from './bench'
import type { Bench } from './bench'
import { measureBundles } from './bundles'
import { measureDays } from './days'
import { measureHeap } from './heap'
import { measurePresses } from './presses'
import { measureReports } from './reports'
import { measureStart } from './start'

const measures: Record<string, (bench: Bench) => void | Promise<void>> = {
  bundles: measureBundles,
  start: measureStart,
  presses: measurePresses,
  days: measureDays,
  reports: measureReports,
  heap: measureHeap,
}

/** Takes the measures that are named on the command line, or all. */
async function measure(asked: string[]) {
  const known = Object.keys(measures)
  const unknown = asked.find((name) => !known.includes(name))
  if (unknown) throw new Error(`There is no measure "${unknown}", only ${known.join(', ')}`)
  const bench = await openBench()
  try {
    for (const name of asked.length > 0 ? asked : known) await measures[name](bench)
  } finally {
    await bench.close()
  }
}

measure(process.argv.slice(2))
