import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState } from 'react'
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
 * The medication as it was when the form came to the front. The log of a dose selects its own
 * medication, and may open over the form, whose values must never be saved onto that one.
 */
export function useOpenedMedication() {
  const selected = useSelector(getMedicationData)
  const zone = useSelector(getHomeOrPhoneTimezone)
  const isFocused = useIsFocused()
  const [opened, setOpened] = useState(() => open(selected, zone))

  const followSelection = useEffectEvent(() => {
    const { medicationId } = selected
    if (medicationId && medicationId !== opened.medication.medicationId)
      setOpened(open(selected, zone))
  })
  useEffect(() => {
    if (isFocused) followSelection()
  }, [isFocused])

  return opened
}
