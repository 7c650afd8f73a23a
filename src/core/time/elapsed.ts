import dayjs from 'dayjs'

import type { DateLike } from './dates'

type Unit = 'hour' | 'day' | 'week' | 'month' | 'year'

/** The whole units gone by since a moment; unlike `daysBetween`, a midnight adds no day. */
export const elapsed = (unit: Unit, since: DateLike, now: DateLike) => dayjs(now).diff(since, unit)
