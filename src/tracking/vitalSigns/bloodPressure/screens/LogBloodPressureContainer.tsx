import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { saveBloodPressure } from '../../../log/actions'
import { getLogDate } from '../../../log/logDates'
import { getSelectedLogDate } from '../../../log/selectors'
import { LogBloodPressure } from './LogBloodPressure'

export function LogBloodPressureContainer() {
  useScreenTracking('LogBloodPressure')
  const dispatch = useDispatch()
  const day = useSelector(getSelectedLogDate)
  return (
    <LogBloodPressure
      day={day}
      onSave={({ time, ...value }) =>
        dispatch(saveBloodPressure({ value, date: getLogDate(day, time) }))
      }
    />
  )
}
