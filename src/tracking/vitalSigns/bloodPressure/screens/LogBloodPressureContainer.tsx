import { useDispatch } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { saveBloodPressure } from '../../../log/actions'
import { useLogTime } from '../../../log/useLogTime'
import { LogBloodPressure } from './LogBloodPressure'

export function LogBloodPressureContainer() {
  useScreenTracking('LogBloodPressure')
  const dispatch = useDispatch()
  const logTime = useLogTime({ keepsFutureTime: true })
  return (
    <LogBloodPressure
      logTime={logTime}
      onSave={(value) => dispatch(saveBloodPressure({ value, date: logTime.take() }))}
    />
  )
}
