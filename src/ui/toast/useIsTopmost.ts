import { useEffect, useId, useSyncExternalStore } from 'react'

let places: string[] = []
const listeners = new Set<() => void>()

function change(next: string[]) {
  places = next
  listeners.forEach((listener) => listener())
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Whether nothing was drawn over this place since: a modal lies over all that was there before. */
export function useIsTopmost() {
  const id = useId()
  useEffect(() => {
    change([...places, id])
    return () => change(places.filter((place) => place !== id))
  }, [id])
  return useSyncExternalStore(subscribe, () => places.at(-1) === id)
}
