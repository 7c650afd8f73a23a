import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import type { ScreenProps } from '@/core/navigation/types'
import type { RecordChange } from '@/core/requests/recordChangeEffects'
import { changeConfirmed } from '@/core/requests/recordChangeEffects'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { deleteMedicationRequest } from '../../../carePlan/requests'
import { getChosenScheduleDate, getMedicationHowToTakeMethods } from '../../../events/selectors'
import { getAreMedicationNotesDisabled } from '../../selectors'
import { lastDayOf } from '../lastDay'
import { medicationChange, medicationStop } from '../medicationChange'
import { useOpenedMedication } from '../useOpenedMedication'
import { Medication } from './Medication'

export function MedicationContainer({ route, navigation }: ScreenProps<'Medication'>) {
  useScreenTracking('MedicationSetup')
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const chosenDay = useSelector(getChosenScheduleDate)
  const howToTakeMethods = useSelector(getMedicationHowToTakeMethods)
  const areNotesDisabled = useSelector(getAreMedicationNotesDisabled)
  const [opened, surroundings] = useOpenedMedication()
  const [isSaving, beginSaving] = useUnderWay()

  const { medication, initialValues } = opened
  const { medicationId } = medication
  if (!medicationId) return null
  const days: [CalendarDate, CalendarDate] = [chosenDay, formatCalendarDate(new Date())]
  const target = {
    medicationId,
    isNavigatedFromCyclesList: route.params?.isNavigatedFromCyclesList,
  }

  const form = { opened, surroundings, target }
  const save = (change: RecordChange) => dispatch(changeConfirmed({ ...change, ...beginSaving() }))

  function stop() {
    trackEvent('completedMedication', { 'Frequency Type': medication.frequency })
    save(medicationStop(form, days))
  }

  return (
    <Medication
      key={medicationId}
      {...opened}
      howToTakeMethods={howToTakeMethods}
      areNotesDisabled={areNotesDisabled}
      lastDay={lastDayOf(medication, initialValues, days)}
      isSaving={isSaving}
      onBack={() => navigation.popToTop()}
      onSave={(typed) => save(medicationChange(form, typed))}
      onComplete={stop}
      onDelete={() => dispatch(deleteMedicationRequest(target))}
    />
  )
}
