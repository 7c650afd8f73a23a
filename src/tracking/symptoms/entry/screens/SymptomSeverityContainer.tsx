import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { setSelectedLogSymptom } from '../../../log/actions'
import { getLogSymptomData } from '../../../log/draftSelectors'
import { NO_GRADE } from '../../../log/state'
import { useLogTime } from '../../../log/useLogTime'
import { SymptomSeverity } from './SymptomSeverity'

type Props = ScreenProps<typeof Route.SymptomSeverity | typeof Route.EditSymptomSeverity>

export function SymptomSeverityContainer({ route }: Props) {
  const editMode = route.params?.editMode
  useScreenTracking(editMode ? 'EditSymptomSeverity' : 'SymptomSeverity')
  const dispatch = useDispatch()
  const logTime = useLogTime()
  const symptom = useSelector(getLogSymptomData)
  const draftGrade = symptom.data?.grade ?? NO_GRADE
  const [grade, setGrade] = useState<typeof draftGrade>(draftGrade)

  useFocusEffect(useCallback(() => setGrade(draftGrade), [draftGrade]))

  const select = (selected: typeof draftGrade) => {
    logTime.onEntry()
    setGrade(selected)
  }
  const next = () => {
    if (grade === NO_GRADE) return
    const date = symptom.date ?? logTime.take()
    dispatch(setSelectedLogSymptom({ data: { ...symptom.data, grade }, date }))
    globalNavigate(Route.SymptomInformation, { editMode })
  }

  return (
    <SymptomSeverity onNext={next} onSelectGrade={select} selectedGrade={grade} symptom={symptom} />
  )
}
