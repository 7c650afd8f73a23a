import { useDispatch, useSelector } from 'react-redux'

import { getDisableNotes } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { setCurrentModal } from '@/core/modals/actions'
import type { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { dayOfLog, readLogTime, toLogTime } from '@/core/time/logTime'
import { saveSymptomChange, setSelectedLogSymptom } from '../../../log/actions'
import { getLogSymptomData } from '../../../log/draftSelectors'
import { newSymptom } from '../symptomChange'
import { SymptomInformation } from './SymptomInformation'

export function SymptomInformationContainer({
  route,
}: ScreenProps<typeof Route.SymptomInformation>) {
  useScreenTracking()
  const editMode = route.params?.editMode
  const dispatch = useDispatch()
  const symptom = useSelector(getLogSymptomData)
  const areNotesDisabled = useSelector(getDisableNotes).symptoms
  const { date } = symptom
  // Another log has been begun elsewhere.
  if (!date) return null

  const save = () => {
    const day = dayOfLog(symptom.opened?.date ?? date)
    if (editMode) return dispatch(saveSymptomChange({ draft: symptom, day }))
    const log = newSymptom(symptom, new Date())
    if (log) dispatch(log)
  }

  return (
    <SymptomInformation
      enableNotes={!areNotesDisabled}
      moment={readLogTime(date)}
      onDelete={() => dispatch(setCurrentModal('DELETE_SYMPTOM_MODAL'))}
      onMomentChange={(picked) => dispatch(setSelectedLogSymptom({ date: toLogTime(picked) }))}
      onNotesChange={(notes) =>
        dispatch(setSelectedLogSymptom({ data: { ...symptom.data, notes } }))
      }
      onSave={save}
      symptom={symptom}
    />
  )
}
