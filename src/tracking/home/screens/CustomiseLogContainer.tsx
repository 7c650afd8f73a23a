import { useDispatch, useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { setSelectedLogTypes } from '../../log/actions'
import { getSelectedLogTypes } from '../../log/selectors'
import { CustomiseLog } from './CustomiseLog'

export function CustomiseLogContainer() {
  const dispatch = useDispatch()
  return (
    <CustomiseLog
      onLeave={() => globalNavigate(Route.Track)}
      onSwitch={(fieldName, fieldValue) => dispatch(setSelectedLogTypes({ fieldName, fieldValue }))}
      selectedLogTypes={useSelector(getSelectedLogTypes)}
    />
  )
}
