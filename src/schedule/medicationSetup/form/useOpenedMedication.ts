import { useState } from 'react'
import { useSelector } from 'react-redux'

import { daysBetween } from '@/core/time/days'
import { getMedicationData } from '../../carePlan/selectors'
import type { MedicationFormValues } from '../../carePlan/types'
import { getScheduleEvents } from '../../events/selectors'
import type { ScheduleEvent } from '../../events/types'
import { getHomeOrPhoneTimezone } from '../../timezone/selectors'
import { initialValuesOf } from './initialValues'
import { nextDoseDay } from './nextDoseDay'

function open(medication: MedicationFormValues, zone: string, events: ScheduleEvent[]) {
  const now = new Date()
  const initialValues = initialValuesOf(medication, {
    zone,
    now,
    nextDoseDay: nextDoseDay(events, medication.medicationId, now),
  })
  return { medication, initialValues, daysSinceStart: daysBetween(medication.startDate, now) }
}

/**
 * The medication that was chosen, as it was last heard of. A save empties the store before the form
 * has closed, and the log of a dose may open over the form and lead to another medication.
 */
export function useOpenedMedication() {
  const selected = useSelector(getMedicationData)
  const zone = useSelector(getHomeOrPhoneTimezone)
  const events = useSelector(getScheduleEvents)
  const [opened, setOpened] = useState(() => open(selected, zone, events))
  const isNewer =
    selected !== opened.medication || zone !== opened.initialValues.timetable.shown.timezone
  if (selected.medicationId && isNewer) setOpened(open(selected, zone, events))
  return opened
}
