import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { useSaveOnNewest } from '@/ui/form/useSaveOnNewest'
import type { FetchNewest } from '@/ui/form/useSaveOnNewest'
import { getLogDate } from '../../log/logDates'
import { getLogsRequest } from '../../log/requests'
import { getAreStepsKnown, getManualSteps, getSelectedLogDate } from '../../log/selectors'
import { toWholeNumber } from '../wholeNumber'
import { stepsOnNewest } from './stepsOnNewest'
import { useActivityLog } from './useActivityLog'

/** The field for the day's manual steps. What it saves replaces the recorded figure. */
export function useStepsEntry() {
  const dispatch = useDispatch()
  const { save, refuse } = useActivityLog()
  // What was typed before midnight belongs to the day that has ended.
  const selectedDay = useSelector(getSelectedLogDate)
  const [day] = useState(selectedDay)
  const isShownDay = day === selectedDay

  const recorded = useSelector(getManualSteps)
  const hasFailed = useHasFailed(getLogsRequest)
  const isUpToDate = useSelector(getAreStepsKnown) && !hasFailed && isShownDay
  const [typed, setTyped] = useState<{ text: string; opened: number }>()
  const text = typed?.text ?? (isUpToDate ? String(recorded) : undefined)
  const value = toWholeNumber(text ?? '')
  const type = (entered: string) => setTyped({ opened: recorded, ...typed, text: entered })

  const fetchNewest: FetchNewest = (onEnd) => {
    if (value === undefined) refuse()
    else if (isShownDay) dispatch(getLogsRequest({ startDate: day, endDate: day, onEnd }))
    else onEnd(true)
  }
  const onSave = useSaveOnNewest(fetchNewest, () => {
    const steps = Number(value)
    const isChange = typed && isShownDay
    const total = isChange ? stepsOnNewest(steps, { ...typed, newer: recorded }) : steps
    // The next try, if this one fails, must not count the other phone's steps again.
    setTyped({ text: String(total), opened: recorded })
    save({ value: String(total), date: getLogDate(day) })
  })

  const onLeaveField = () => typed && type(value ?? typed.text)
  return { day, text, onChangeText: type, onLeaveField, onSave }
}
