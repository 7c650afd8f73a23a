import { useEffectEvent, useLayoutEffect, useRef } from 'react'

/** Tells of the former unit before anything is drawn in the new one: no number stands under both. */
export function useUnitChange<Unit>(unit: Unit, onChange: (former: Unit) => void) {
  const former = useRef(unit)
  const change = useEffectEvent(onChange)

  useLayoutEffect(() => {
    if (former.current !== unit) change(former.current)
    former.current = unit
  }, [unit])
}
