import { useCallback, useRef } from 'react'

/** A handler that runs at once, then drops every call within the window. */
export function useThrottle<Parameters extends unknown[]>(
  handler: ((...parameters: Parameters) => void) | undefined,
  window: number,
) {
  const isWaiting = useRef(false)
  return useCallback(
    (...parameters: Parameters) => {
      if (isWaiting.current) return
      handler?.(...parameters)
      isWaiting.current = true
      setTimeout(() => {
        isWaiting.current = false
      }, window)
    },
    [handler, window],
  )
}
