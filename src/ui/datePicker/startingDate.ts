import { readDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'

type Dates = {
  value?: DateLike | null
  initialValue?: DateLike | null
  minimumDate?: DateLike
  maximumDate?: DateLike
}

/** The date on which a picker opens: one that may be picked. */
export function startingDate({ value, initialValue, ...limits }: Dates, now: Date) {
  const start = readDate(value) ?? readDate(initialValue) ?? now
  const earliest = readDate(limits.minimumDate)
  const latest = readDate(limits.maximumDate)
  if (earliest && start < earliest) return earliest
  return latest && start > latest ? latest : start
}
