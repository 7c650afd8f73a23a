import { useDispatch, useSelector } from 'react-redux'

import { setAndroidHideAppPreview } from '../actions'
import { getAndroidHideAppPreview } from '../selectors'
import { Security } from './Security'

export function SecurityContainer() {
  const isHidden = useSelector(getAndroidHideAppPreview)
  const dispatch = useDispatch()
  return <Security isOn={isHidden} onToggle={(isOn) => dispatch(setAndroidHideAppPreview(isOn))} />
}
