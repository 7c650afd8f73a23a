import type { LogClass, LogEntry } from './types'

export const filterLogByClass = <Item extends { logClass: LogClass }>(
  items: readonly Item[],
  wanted: LogClass,
) => items.filter(({ logClass }) => logClass === wanted)

type Dated = Pick<LogEntry, 'date'>

const byTime = (one: Dated, other: Dated) => Date.parse(one.date) - Date.parse(other.date)

// Logs of the same time keep their order.
export const earliestFirst = <Log extends Dated>(logs: readonly Log[]) => [...logs].sort(byTime)
export const latestFirst = <Log extends Dated>(logs: readonly Log[]) =>
  [...logs].sort((one, other) => byTime(other, one))
