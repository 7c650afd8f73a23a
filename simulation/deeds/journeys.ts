import { boolean, constantFrom } from 'fast-check'

import { patchUserDataRequest } from '@/accounts/user/requests'
import { getTimezone } from '@/platform/device'
import { setCurrentTimezone, setScheduleAdjusted } from '@/schedule/timezone/actions'
import { patchUpdateScheduleRequest } from '@/schedule/timezone/requests'
import { getCurrentTimezone, getIsAdjustmentOwed } from '@/schedule/timezone/selectors'
import { takePhoneTo } from '@test/phoneZone'
import type { Patient } from '../patient'
import { dueAt, medicinesOf, ZONE } from '../records'
import { deed } from './deed'

/** The app starts anew in each zone. */
async function travels(patient: Patient, zone: string) {
  await patient.phone.end()
  takePhoneTo(zone)
  await patient.startsPhone()
}

/** Answers the question about a new zone, which comes again until then: "Adjust" moves each dose. */
async function movesHome(patient: Patient, isAdjusted: boolean) {
  const { state } = patient.phone
  const timezone = getTimezone()
  const home = getCurrentTimezone(state)
  if (!home || (home === timezone && !getIsAdjustmentOwed(state))) return
  const adjusted = (await medicinesOf(patient.control)).map(({ medicationId, schedule }) => ({
    key: `medicine ${medicationId}`,
    says: { due: dueAt(timezone, schedule?.times) },
  }))
  const { interruption } = patient
  const isDone = await patient.saves(
    isAdjusted ? adjusted : [],
    (isAdjusted ? patchUpdateScheduleRequest : patchUserDataRequest).succeeded,
    setScheduleAdjusted(isAdjusted),
    setCurrentTimezone(timezone),
    patchUserDataRequest({ timezone, keepTimezone: isAdjusted, isWaitedFor: true }),
  )
  // Without medicines there is nothing to ask about.
  if (isDone || interruption || !isAdjusted || adjusted.length === 0) return
  patient.line.condition = 'good'
  await patient.returnsAfter(0)
  if (!patient.modalsRead.includes('TIMEZONE_MODAL'))
    patient.complain(['the schedule was to be adjusted, and nobody asks again'])
}

export const journeys = {
  travels: deed(constantFrom(ZONE, 'Europe/London', 'Asia/Tokyo'), travels),
  movesHome: deed(boolean(), movesHome),
}
