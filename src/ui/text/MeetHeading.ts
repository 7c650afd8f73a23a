import { createContext, use, useLayoutEffect } from 'react'
import type { RefObject } from 'react'
import type { HostInstance } from 'react-native'

/** Reports each heading to the component around it, which finds its title among them. */
export const MeetHeading = createContext<((heading: HostInstance) => () => void) | undefined>(
  undefined,
)

/** Takes part as a heading. Where several come at once, those of a component come before its own. */
export function useAsHeading(text: RefObject<HostInstance | null>) {
  const meetHeading = use(MeetHeading)
  // Not by the text's ref, which in a browser doesn't tell which heading has left.
  useLayoutEffect(() => {
    if (text.current) return meetHeading?.(text.current)
  }, [meetHeading, text])
}
