import type { Renewal } from '@/ui/form/useNewerValues'

/** Typed steps change the figure that the field showed, and keep what another phone has added to it. */
export function stepsOnNewest(typed: number, { opened, newer }: Renewal<number>) {
  // Another phone, or an earlier try whose answer was lost, has saved the same.
  if (typed === newer) return typed
  return Math.max(0, newer + typed - opened)
}
