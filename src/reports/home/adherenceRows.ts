import type { AdherenceFigures } from '../answers'
import { readFigure } from '../figures'

/** The lines of the medications card; one that counts nothing, or lacks a figure, is left out. */
export function adherenceRows({ adherence, asNeeded, ...counts }: AdherenceFigures) {
  const total = readFigure(counts.total)
  const taken = readFigure(counts.taken)
  const skipped = readFigure(counts.skipped)
  const ofTotal = (count: number) => (count > 0 && total > 0 ? `${count}/${total}` : '')
  const rows = [
    { name: 'adherence', value: adherence === null ? '' : `${Math.round(adherence)}%` },
    { name: 'taken', value: ofTotal(taken) },
    { name: 'skipped', value: ofTotal(skipped) },
    { name: 'missed', value: ofTotal(total - taken - skipped) },
    { name: 'asRequired', value: asNeeded ? String(asNeeded) : '' },
  ] as const
  return rows.filter(({ value }) => value)
}
