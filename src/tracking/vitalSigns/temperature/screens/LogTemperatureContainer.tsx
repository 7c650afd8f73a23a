import type { UnknownAction } from '@reduxjs/toolkit'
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
import type { Figure } from '../../../log/types'
import { useLogTime } from '../../../log/useLogTime'
import { useUnitChange } from '../../useUnitChange'
import { withoutOpenDecimal } from '../../withoutOpenDecimal'
import { retypedTemperature } from '../conversion'
import { temperatureDataMap } from '../temperatureData'
import { isPossibleTemperature, tidyTemperature } from '../validation'
import { LogTemperature } from './LogTemperature'

export function LogTemperatureContainer() {
  useScreenTracking('LogTemperature')
  const dispatch = useDispatch()
  const logTime = useLogTime()
  const draft = useSelector(getLogTemperatureData)
  const unit = temperatureDataMap[useSelector(getSelectedTemperatureUnit).id]

  const valueOf = (fieldValue: Figure) => setTemperatureData({ fieldName: 'value', fieldValue })
  const setValue = (value: Figure) => dispatch(valueOf(value))

  const startAnew = useLatestCallback(() => {
    setValue(unit.defaultValue)
  })
  // Before anything is drawn: the stored value may be one of the other unit.
  useLayoutEffect(startAnew, [startAnew])
  useUnitChange(unit.id, (former) => setValue(retypedTemperature(draft.value, former, unit.id)))

  const enter = (change: UnknownAction) => {
    logTime.onEntry()
    dispatch(change)
  }
  const save = () => {
    dispatch(
      saveTemperature({
        value: withoutOpenDecimal(draft.value),
        unit: unit.id,
        date: logTime.take(),
        notes: draft.notes,
      }),
    )
  }

  return (
    <LogTemperature
      draft={draft}
      hasNotes={!useSelector(getDisableNotes).temperature}
      isPossible={isPossibleTemperature(draft.value, unit.id)}
      logTime={logTime}
      onChange={(typed) => enter(valueOf(typed))}
      onDecrement={() => enter(decrementTemperatureValue())}
      onIncrement={() => enter(incrementTemperatureValue())}
      onNotesChange={(fieldValue) =>
        dispatch(setTemperatureData({ fieldName: 'notes', fieldValue }))
      }
      onSave={save}
      onValueLeft={() => setValue(tidyTemperature(draft.value))}
      unitName={unit.name}
    />
  )
}
