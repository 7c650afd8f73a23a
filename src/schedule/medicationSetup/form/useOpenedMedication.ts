import { useState } from 'react'
import { useSelector } from 'react-redux'

import { daysBetween } from '@/core/time/days'
import { getMedicationData } from '../../carePlan/selectors'
import type { MedicationFormValues } from '../../carePlan/types'
import { getHomeOrPhoneTimezone } from '../../timezone/selectors'
import { initialValuesOf } from './initialValues'

function open(medication: MedicationFormValues, zone: string) {
  const now = new Date()
  const initialValues = initialValuesOf(medication, zone, now)
  return { medication, initialValues, daysSinceStart: daysBetween(medication.startDate, now) }
}

/**
 * The medication as it was when it was chosen: a save empties the store before the form has closed.
 * The log of a dose may open over the form, and lead to another medication.
 */
export function useOpenedMedication() {
  const selected = useSelector(getMedicationData)
  const zone = useSelector(getHomeOrPhoneTimezone)
  const [opened, setOpened] = useState(() => open(selected, zone))
  const { medicationId } = selected
  if (medicationId && medicationId !== opened.medication.medicationId)
    setOpened(open(selected, zone))
  return opened
}
