import { useCallback, useLayoutEffect, useRef } from 'react'

/** One function for the life of a component, that always runs the callback drawn last. */
export function useLatestCallback<Parameters extends unknown[]>(
  callback: (...parameters: Parameters) => void,
) {
  const latest = useRef(callback)
  useLayoutEffect(() => {
    latest.current = callback
  })
  return useCallback((...parameters: Parameters) => latest.current(...parameters), [])
}
