import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import type { ScreenProps } from '@/core/navigation/types'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { formatCalendarDate } from '@/core/time/dates'
import { editMedication } from '../../../carePlan/actions'
import { deleteMedicationRequest, getAllMedicationsRequest } from '../../../carePlan/requests'
import { getMedicationHowToTakeMethods, getSelectedScheduleDate } from '../../../events/selectors'
import { getAreMedicationNotesDisabled } from '../../selectors'
import type { EditedValues } from '../../types'
import { lastDayOf } from '../lastDay'
import { completedData, editedData } from '../medicationData'
import { useOpenedMedication } from '../useOpenedMedication'
import { Medication } from './Medication'

export function MedicationContainer({ route, navigation }: ScreenProps<'Medication'>) {
  useScreenTracking('MedicationSetup')
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const selectedDay = useSelector(getSelectedScheduleDate)
  const howToTakeMethods = useSelector(getMedicationHowToTakeMethods)
  const areNotesDisabled = useSelector(getAreMedicationNotesDisabled)
  const opened = useOpenedMedication()
  const [isSaving, beginSaving] = useUnderWay()

  const { medication, initialValues } = opened
  const { medicationId } = medication
  if (!medicationId) return null
  const lastDay = lastDayOf(medication, initialValues, [
    selectedDay,
    formatCalendarDate(new Date()),
  ])
  const target = {
    medicationId,
    isNavigatedFromCyclesList: route.params?.isNavigatedFromCyclesList,
  }

  function save(values: EditedValues) {
    const medicationData = editedData(values, medication)
    dispatch(editMedication({ ...target, medicationData, ...beginSaving() }))
  }

  function complete() {
    trackEvent('completedMedication', { 'Frequency Type': medication.frequency })
    const medicationData = completedData(initialValues, medication, lastDay)
    dispatch(editMedication({ ...target, medicationData }))
  }

  return (
    <Medication
      key={medicationId}
      {...opened}
      howToTakeMethods={howToTakeMethods}
      areNotesDisabled={areNotesDisabled}
      lastDay={lastDay}
      isSaving={isSaving}
      fetchNewest={(onEnd) => dispatch(getAllMedicationsRequest({ isWaitedFor: true, onEnd }))}
      onBack={() => navigation.popToTop()}
      onSave={save}
      onComplete={complete}
      onDelete={() => dispatch(deleteMedicationRequest(target))}
    />
  )
}
