import type { AdherenceFigures } from '../answers'

/** The lines of the medications card; one that counts nothing is left out. */
export function adherenceRows({ adherence, total, taken, skipped, asNeeded }: AdherenceFigures) {
  const missed = total - taken - skipped
  const rows = [
    { name: 'adherence', count: total, value: `${Math.round(adherence)}%` },
    { name: 'taken', count: taken, value: `${taken}/${total}` },
    { name: 'skipped', count: skipped, value: `${skipped}/${total}` },
    { name: 'missed', count: missed, value: `${missed}/${total}` },
    { name: 'asRequired', count: asNeeded, value: `${asNeeded}` },
  ] as const
  return rows.filter(({ count }) => count > 0)
}
