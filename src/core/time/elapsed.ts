import dayjs from 'dayjs'

import type { DateLike, TimeUnit } from './dates'

/** The whole units gone by since a moment; unlike `daysBetween`, a midnight adds no day. */
export const elapsed = (unit: TimeUnit, since: DateLike, now: DateLike) =>
  dayjs(now).diff(since, unit)
