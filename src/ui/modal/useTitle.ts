import { useCallback, useRef } from 'react'
import type { HostInstance } from 'react-native'

import { readFromTitle } from '@/platform/screenReader'

/** The first heading of a modal is its title, from which a screen reader begins. It may come late. */
export function useTitle() {
  const title = useRef<HostInstance>(null)
  const isShown = useRef(false)

  const meetHeading = useCallback((heading: HostInstance | null) => {
    title.current ??= heading
    if (isShown.current && heading && title.current === heading) readFromTitle(heading)
    return () => {
      if (title.current === heading) title.current = null
    }
  }, [])
  const beginReading = () => {
    isShown.current = true
    if (title.current) readFromTitle(title.current)
  }
  return { meetHeading, beginReading }
}
