import { useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getDisableNotes, getSelectedTemperatureUnit } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import {
  decrementTemperatureValue,
  incrementTemperatureValue,
  saveTemperature,
  setTemperatureData,
} from '../../../log/actions'
import { getLogTemperatureData } from '../../../log/draftSelectors'
import { timeOfLog } from '../../../log/logDates'
import { getSelectedLogDate } from '../../../log/selectors'
import type { Figure } from '../../../log/types'
import { useUnitChange } from '../../useUnitChange'
import { withoutOpenDecimal } from '../../withoutOpenDecimal'
import { retypedTemperature } from '../conversion'
import { temperatureDataMap } from '../temperatureData'
import { isPossibleTemperature, tidyTemperature } from '../validation'
import { LogTemperature } from './LogTemperature'

export function LogTemperatureContainer() {
  useScreenTracking('LogTemperature')
  const dispatch = useDispatch()
  const day = useSelector(getSelectedLogDate)
  const draft = useSelector(getLogTemperatureData)
  const unit = temperatureDataMap[useSelector(getSelectedTemperatureUnit).id]

  const setValue = (fieldValue: Figure) =>
    dispatch(setTemperatureData({ fieldName: 'value', fieldValue }))

  const startAnew = useLatestCallback(() => {
    setValue(unit.defaultValue)
  })
  // Before anything is drawn: the stored value may be one of the other unit.
  useLayoutEffect(startAnew, [startAnew])
  useUnitChange(unit.id, (former) => setValue(retypedTemperature(draft.value, former, unit.id)))

  const save = () => {
    dispatch(
      saveTemperature({
        value: withoutOpenDecimal(draft.value),
        unit: unit.id,
        date: timeOfLog(day, draft.time),
        notes: draft.notes,
      }),
    )
  }

  return (
    <LogTemperature
      day={day}
      draft={draft}
      hasNotes={!useSelector(getDisableNotes).temperature}
      isPossible={isPossibleTemperature(draft.value, unit.id)}
      onChange={(change) => dispatch(setTemperatureData(change))}
      onDecrement={() => dispatch(decrementTemperatureValue())}
      onIncrement={() => dispatch(incrementTemperatureValue())}
      onSave={save}
      onValueLeft={() => setValue(tidyTemperature(draft.value))}
      unitName={unit.name}
    />
  )
}
