import { useDispatch, useSelector } from 'react-redux'
import type { UnknownAction } from 'redux'

import { setUserTemperatureUnitRequest, setUserWeightUnitRequest } from '@/accounts/user/requests'
import { getSelectedTemperatureUnit, getSelectedWeightUnit } from '@/accounts/user/selectors'
import { temperatureUnitsList, weightUnitsList } from '@/accounts/user/units'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { Units } from './Units'

function useUnitChange<Id>(request: (choice: { id: Id; onEnd: () => void }) => UnknownAction) {
  const [loading, begin] = useUnderWay()
  const dispatch = useDispatch()
  return { loading, onSelectUnit: (id: Id) => dispatch(request({ id, ...begin() })) }
}

export function UnitsContainer() {
  const temperature = {
    units: temperatureUnitsList,
    selectedUnit: useSelector(getSelectedTemperatureUnit),
    ...useUnitChange(setUserTemperatureUnitRequest),
  }
  const weight = {
    units: weightUnitsList,
    selectedUnit: useSelector(getSelectedWeightUnit),
    ...useUnitChange(setUserWeightUnitRequest),
  }
  return <Units temperature={temperature} weight={weight} />
}
