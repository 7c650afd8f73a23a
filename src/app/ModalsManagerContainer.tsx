import { useSelector } from 'react-redux'

import { getCurrentModal } from '../core/modals/selectors'
import { modalsScheme } from './modalsScheme'

/** Draws the head of the modal queue. */
export function ModalsManagerContainer() {
  const currentModal = useSelector(getCurrentModal)
  const CurrentModal = currentModal && modalsScheme[currentModal]?.()
  return CurrentModal ? <CurrentModal /> : null
}
