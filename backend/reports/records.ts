import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { dayOfLog } from '@/core/time/logTime'
import { momentIn } from '@/core/time/zones'
import type { Account, State } from '@backend/core/state'
import { zoneOf } from '@backend/core/state'
import { appointmentsWithin, carePlanOf, withMedications } from '@backend/schedule/carePlan'
import { dosesWithin } from '@backend/schedule/doses'
import type { CarePlan } from '@backend/schedule/types'
import { logsOf } from '@backend/tracking/logStore'

/** Both are included. */
export type Days = { first: CalendarDate; last: CalendarDate }

/** Each day is searched for doses, so a long period is searched only from its first dose on. */
function firstDayWithDoses({ medications, doses }: CarePlan) {
  const starts = medications.map(({ startDate }) => startDate)
  const logged = [...doses.values()].flatMap(({ date, log }) => [date, log?.date ?? date])
  const first = [...starts, ...logged].sort().at(0)
  return first && addDays(first, -2)
}

/** All that an account holds of some days. The logs are the latest first. */
export function recordsOf(state: State, account: Account, { first, last }: Days) {
  const zone = zoneOf(state, account)
  const spanFrom = (day: CalendarDate) => ({
    from: momentIn(zone, `${day}T00:00`).getTime(),
    to: momentIn(zone, `${addDays(last, 1)}T00:00`).getTime() - 1,
  })
  const plan = carePlanOf(state, account)
  const start = firstDayWithDoses(plan)
  const doses = start ? dosesWithin(plan, spanFrom(start > first ? start : first)) : []
  return {
    logs: logsOf(state, account).filter(
      ({ date }) => first <= dayOfLog(date) && dayOfLog(date) <= last,
    ),
    doses: withMedications(state, account, doses),
    appointments: appointmentsWithin(state, account, spanFrom(first)),
  }
}

export type Records = ReturnType<typeof recordsOf>
