import { useState } from 'react'
import { useSelector } from 'react-redux'

import { getMedicationData } from '../../carePlan/selectors'
import { getScheduleEvents } from '../../events/selectors'
import { getHomeOrPhoneTimezone } from '../../timezone/selectors'
import { openMedication } from './openMedication'

/** The medication that was chosen, as it was last heard of, and what it was opened in. */
export function useOpenedMedication() {
  const selected = useSelector(getMedicationData)
  const zone = useSelector(getHomeOrPhoneTimezone)
  const events = useSelector(getScheduleEvents)
  const surroundings = { zone, events }
  const [opened, setOpened] = useState(() => openMedication(selected, surroundings, new Date()))
  const isNewer =
    selected !== opened.medication || zone !== opened.initialValues.timetable.shown.timezone
  if (isNewer) setOpened(openMedication(selected, surroundings, new Date()))
  return [opened, surroundings] as const
}
