import { useIsFocused } from '@react-navigation/core'
import { createContext, use, useEffect, useId, useSyncExternalStore } from 'react'

import { createObservable } from '../hooks/createObservable'

/** Every modal that is open, by the modal that it lies in. */
const modals = createObservable<{ id: string; inside: string }[]>([])

/** Whether a modal lies over the screen, or over the given modal. */
export const isModalOpen = (below = '') => modals.get().some(({ inside }) => inside === below)

let openings = 0
/** Grows with each modal that opens: whoever opened one has moved on. */
export const countModalOpenings = () => openings

/** The modal around a component; none has an empty name. */
export const ModalAround = createContext('')

/**
 * Whether a modal may be on the screen. iOS shows one modal inside another, but never one beside
 * another: the second waits until the first is gone. The modal of a screen that was left makes way,
 * as such a screen stands still and could not close it.
 */
export function useTurn() {
  const id = useId()
  const inside = use(ModalAround)
  const isInFront = useIsFocused()

  useEffect(() => {
    if (!isInFront) return
    openings += 1
    modals.set([...modals.get(), { id, inside }])
    return () => modals.set(modals.get().filter((modal) => modal.id !== id))
  }, [id, inside, isInFront])

  const isFirst = useSyncExternalStore(
    modals.subscribe,
    () => modals.get().find((modal) => modal.inside === inside)?.id === id,
  )
  return { id, isOnTurn: isFirst && isInFront }
}
