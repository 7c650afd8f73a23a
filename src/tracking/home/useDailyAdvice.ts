import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { isDateAfter } from '@/core/time/dates'
import { getCurrentDate } from '@/schedule/calendar/selectors'
import { setNextAdvice } from '../log/actions'
import { getAdviceDate } from '../log/promptSelectors'

/** Turns the advice cards on by one on each day that the daily log is opened. */
export function useDailyAdvice() {
  const dispatch = useDispatch()
  const today = useSelector(getCurrentDate)
  const adviceDate = useSelector(getAdviceDate)

  useEffect(() => {
    if (!adviceDate || isDateAfter(today, adviceDate)) dispatch(setNextAdvice())
  }, [adviceDate, dispatch, today])
}
