import { runInThisContext } from 'node:vm'

// A test's own `process` is a copy, whose zone the dates do not follow.
const { env }: typeof process = runInThisContext('process')

export function takePhoneTo(zone?: string) {
  env.TZ = zone
}

/** Runs the tests of the surrounding block on a phone in a zone. */
export function setPhoneZone(zone: string) {
  const usual = env.TZ
  beforeAll(() => takePhoneTo(zone))
  afterAll(() => takePhoneTo(usual))
}

/** A zone on either side of UTC, with the days on which its clocks skip 02:30 and go back. */
export const zonesAroundUtc = [
  { zone: 'America/Los_Angeles', shortDay: '2026-03-08', longDay: '2026-11-01' },
  { zone: 'Pacific/Auckland', shortDay: '2026-09-27', longDay: '2026-04-05' },
] as const
