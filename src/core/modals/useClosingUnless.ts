import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { closeModal } from './actions'
import type { ModalId } from './modalIds'

/** A modal that has nothing to show, or nothing that is still so, would block those behind it. */
export function useClosingUnless(modal: ModalId, isTrue: boolean) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!isTrue) dispatch(closeModal(modal))
  }, [dispatch, isTrue, modal])
}
