import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getSelectedTemperatureUnit, getSelectedWeightUnit } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useRetryOnReturn } from '@/core/navigation/useRetryOnReturn'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { useHasFailed } from '@/core/requests/useHasFailed'
import type { CalendarDate } from '@/core/time/dates'
import { setSelectedLogDate, setShownLogDate } from '../../log/actions'
import { getLogTypesRequest } from '../../log/requests'
import {
  getLogged,
  getSelectedLogDate,
  getSelectedLogTypesList,
  getShownLogDate,
} from '../../log/selectors'
import { useMaxStepsData } from '../../steps/useMaxStepsData'
import { logRowOf } from '../logRows'
import { useDailyAdvice } from '../useDailyAdvice'
import { Log } from './Log'

export function LogContainer() {
  useScreenTracking('Log')
  useDailyAdvice()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const selectedDate = useSelector(getSelectedLogDate)
  const shownDate = useSelector(getShownLogDate)
  const shownClasses = useSelector(getSelectedLogTypesList)
  const day = {
    logged: useSelector(getLogged),
    steps: useMaxStepsData(),
    temperatureUnit: useSelector(getSelectedTemperatureUnit),
    weightUnit: useSelector(getSelectedWeightUnit).id,
  }

  useEffect(() => {
    dispatch(getLogTypesRequest({ fetchLogs: true, ...IN_BACKGROUND }))
  }, [dispatch, shownDate])
  useRetryOnReturn(useHasFailed(getLogTypesRequest), () =>
    dispatch(getLogTypesRequest(IN_BACKGROUND)),
  )

  const selectDay = useCallback(
    (date: CalendarDate) => dispatch(setSelectedLogDate({ selectedDate: date })),
    [dispatch],
  )
  // A saved log may have led to another day.
  useFocusEffect(
    useCallback(() => {
      dispatch(setShownLogDate({ shownDate: selectedDate }))
    }, [dispatch, selectedDate]),
  )

  const customise = () => {
    trackEvent('pressedCustomiseDailyLogTrackScreen')
    globalNavigate(Route.CustomiseLog)
  }

  return (
    <Log
      onCustomise={customise}
      onDateChange={selectDay}
      onRowPress={({ route }) => globalNavigate(route)}
      rows={shownClasses.map((logClass) => logRowOf(logClass, day))}
      selectedDate={selectedDate}
    />
  )
}
