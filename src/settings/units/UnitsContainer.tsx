import { useDispatch, useSelector } from 'react-redux'

import { changeUnits } from '@/accounts/user/actions'
import { getSelectedTemperatureUnit, getSelectedWeightUnit } from '@/accounts/user/selectors'
import { temperatureUnitsList, weightUnitsList } from '@/accounts/user/units'
import type { Units as AccountUnits } from '@/accounts/user/units'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { Units } from './Units'

function useUnitChange<Kind extends keyof AccountUnits>(kind: Kind) {
  const [loading, begin] = useUnderWay()
  const dispatch = useDispatch()
  const onSelectUnit = (id: AccountUnits[Kind]) =>
    dispatch(changeUnits({ units: { [kind]: id }, ...begin() }))
  return { loading, onSelectUnit }
}

export function UnitsContainer() {
  const temperature = {
    units: temperatureUnitsList,
    selectedUnit: useSelector(getSelectedTemperatureUnit),
    ...useUnitChange('temperatureUnit'),
  }
  const weight = {
    units: weightUnitsList,
    selectedUnit: useSelector(getSelectedWeightUnit),
    ...useUnitChange('weightUnit'),
  }
  return <Units temperature={temperature} weight={weight} />
}
