import { useDispatch, useSelector } from 'react-redux'

import { getSelectedWeightUnit } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { saveWeight } from '../../../log/actions'
import { useLogTime } from '../../../log/useLogTime'
import { withoutOpenDecimal } from '../../withoutOpenDecimal'
import { stonesToLbs } from '../conversion'
import type { WeightValues } from '../validation'
import { LogWeight } from './LogWeight'

export function LogWeightContainer() {
  useScreenTracking('LogWeight')
  const dispatch = useDispatch()
  const logTime = useLogTime()
  const unit = useSelector(getSelectedWeightUnit).id

  const save = ({ value, stones, stLbs }: WeightValues) =>
    dispatch(
      saveWeight({
        unit,
        value: unit === 'stones' ? stonesToLbs(stones, stLbs) : withoutOpenDecimal(value),
        date: logTime.take(),
      }),
    )

  return <LogWeight logTime={logTime} onSave={save} unit={unit} />
}
