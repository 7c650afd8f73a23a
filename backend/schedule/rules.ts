import { demand, Refusal } from '@backend/core/refusal'
import type { CarePlan, Span } from './types'

export const newId = (plan: CarePlan, kind: string) => `${kind}-${++plan.idsGiven}`

export const isWithin = ({ from, to }: Span, moment: string) =>
  Date.parse(moment) >= from && Date.parse(moment) <= to

/** A log is made once, and changed or removed only where it is: so a double send shows. */
export function demandLog(item: { log?: object | null }, isExpected: boolean) {
  if (!!item.log === isExpected) return
  throw new Refusal(409, {
    msg: isExpected ? 'This has not been logged' : 'This is already logged',
  })
}

export function readInstant(text: unknown) {
  demand(typeof text === 'string' && !Number.isNaN(Date.parse(text)), 'a date')
  return new Date(text).toISOString()
}
