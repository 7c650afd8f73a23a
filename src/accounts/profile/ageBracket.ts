import { elapsed } from '@/core/time/elapsed'

const firstAges = [75, 65, 55, 45, 35, 25, 18]

/** The age group that analytics are told, as "35-44"; nothing for minors and unreadable dates. */
export function getAgeBracket(dateOfBirth: string | null | undefined, now: Date) {
  const age = dateOfBirth ? elapsed('year', dateOfBirth, now) : NaN
  const first = firstAges.find((one) => age >= one)
  if (first === undefined) return undefined
  if (first === 75) return '75+'
  return first === 18 ? '18-24' : `${first}-${first + 9}`
}
