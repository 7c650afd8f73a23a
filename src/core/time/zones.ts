import dayjs from 'dayjs'
import utc from 'dayjs/plugin/utc'

import { TimeFormat } from './dates'
import type { DateLike, TimePattern } from './dates'

dayjs.extend(utc)

const dayAndTime = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
} as const

// dayjs's own zones cannot be used: they read back a text that the phones' engine does not parse.
// Swedish dates are written as ISO writes them. British and American English each abbreviate the
// zones they know, and write the others as "GMT+9".
function makeFormats(timeZone: string) {
  const name = { timeZone, timeZoneName: 'short' } as const
  return {
    clock: new Intl.DateTimeFormat('sv-SE', { timeZone, ...dayAndTime }),
    names: [new Intl.DateTimeFormat('en-GB', name), new Intl.DateTimeFormat('en-US', name)],
  }
}

type Formats = ReturnType<typeof makeFormats>

// Phones take milliseconds to make one.
const known = new Map<string, Formats>()

function formatsOf(zone: string) {
  const formats = known.get(zone) ?? makeFormats(zone)
  known.set(zone, formats)
  return formats
}

function abbreviate({ names }: Formats, date: Date) {
  const [british, american] = names.map((name) => name.format(date).split(' ').pop())
  return british?.match(/\d/) ? american : british
}

/** The time that clocks in a zone showed at a moment; empty when either cannot be read. */
export function formatTimeWithTimezone(
  moment: DateLike,
  zone: string,
  showsZone = false,
  pattern: TimePattern = TimeFormat.Hour24,
) {
  const date = dayjs(moment).toDate()
  try {
    const formats = formatsOf(zone)
    const time = dayjs.utc(formats.clock.format(date)).format(pattern)
    return showsZone ? `${time} ${abbreviate(formats, date)}` : time
  } catch {
    return ''
  }
}
