import { useBottomSheet } from '@gorhom/bottom-sheet'
import { createContext, use, useCallback, useEffect, useRef } from 'react'

export const CloseSheet = createContext(() => {})

/** Closes the sheet that the component lies in. */
export const useCloseSheet = () => use(CloseSheet)

/** The library ignores a `close` until its sheet has begun to move, so it is repeated at the top. */
export function useSureClose(hasRisen: boolean) {
  const { close } = useBottomSheet()
  const isAsked = useRef(false)

  useEffect(() => {
    if (!hasRisen) return
    if (isAsked.current) close()
    return () => {
      isAsked.current = false
    }
  }, [close, hasRisen])

  return useCallback(() => {
    isAsked.current = true
    close()
  }, [close])
}
