import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { closeModal } from './actions'
import type { ModalId } from './modalIds'

/** Closes a modal whose content is missing or no longer true: it would block the queue. */
export function useClosingUnless(modal: ModalId, isTrue: boolean) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!isTrue) dispatch(closeModal(modal))
  }, [dispatch, isTrue, modal])
}
