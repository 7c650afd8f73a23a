import { useEffect, useId, useSyncExternalStore } from 'react'

import { createObservable } from '../hooks/createObservable'

const places = createObservable<string[]>([])

/** Whether nothing was drawn over this place since: a modal lies over all that was there before. */
export function useIsTopmost() {
  const id = useId()
  useEffect(() => {
    places.set([...places.get(), id])
    return () => places.set(places.get().filter((place) => place !== id))
  }, [id])
  return useSyncExternalStore(places.subscribe, () => places.get().at(-1) === id)
}
