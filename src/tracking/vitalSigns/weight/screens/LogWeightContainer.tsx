import { useDispatch, useSelector } from 'react-redux'

import { getSelectedWeightUnit } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { saveWeight } from '../../../log/actions'
import { timeOfLog } from '../../../log/logDates'
import { getSelectedLogDate } from '../../../log/selectors'
import { withoutOpenDecimal } from '../../withoutOpenDecimal'
import { stonesToLbs } from '../conversion'
import type { WeightValues } from '../validation'
import { LogWeight } from './LogWeight'

export function LogWeightContainer() {
  useScreenTracking('LogWeight')
  const dispatch = useDispatch()
  const day = useSelector(getSelectedLogDate)
  const unit = useSelector(getSelectedWeightUnit).id

  const save = ({ value, stones, stLbs, time }: WeightValues) =>
    dispatch(
      saveWeight({
        unit,
        value: unit === 'stones' ? stonesToLbs(stones, stLbs) : withoutOpenDecimal(value),
        date: timeOfLog(day, time),
      }),
    )

  return <LogWeight day={day} onSave={save} unit={unit} />
}
