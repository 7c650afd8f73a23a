import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { closeModal } from './actions'
import type { ModalId } from './modalIds'

/** A modal that has nothing to show would block those that wait behind it. */
export function useClosingWithoutRecord(modal: ModalId, hasRecord: boolean) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!hasRecord) dispatch(closeModal(modal))
  }, [dispatch, hasRecord, modal])
}
