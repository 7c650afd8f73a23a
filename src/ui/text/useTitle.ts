import { useCallback, useRef } from 'react'
import type { HostInstance } from 'react-native'

import { readFromNewTitle, readFromTitle } from '@/platform/screenReader'
import { isModalOpen } from '../modal/useTurn'

/**
 * The first heading of a modal or of a step is its title, from which a screen reader begins. It may
 * come late, and give way to another: the reader follows, unless it is in a modal over them.
 */
export function useTitle(modalId?: string) {
  const title = useRef<HostInstance>(null)
  const isFollowed = useRef(false)

  const meetHeading = useCallback(
    (heading: HostInstance) => {
      title.current ??= heading
      const isNewTitle = isFollowed.current && title.current === heading && !isModalOpen(modalId)
      const callOff = isNewTitle ? readFromNewTitle(heading) : undefined
      return () => {
        callOff?.()
        if (title.current === heading) title.current = null
      }
    },
    [modalId],
  )
  /** From now on, each new title is read from. Returns the way to end that. */
  const followTitle = useCallback(() => {
    isFollowed.current = true
    return () => {
      isFollowed.current = false
    }
  }, [])
  const beginReading = () => {
    followTitle()
    if (title.current) readFromTitle(title.current)
  }
  return { meetHeading, followTitle, beginReading }
}
