import { useLayoutEffect } from 'react'
import type { PropsWithChildren } from 'react'

import { MeetHeading } from '../text/MeetHeading'
import { useTitle } from '../text/useTitle'

/**
 * Around steps that take each other's place on a screen: a screen reader moves to the title of each.
 * The first is announced with its screen.
 */
export function SpokenSteps({ children }: PropsWithChildren) {
  const { meetHeading, followTitle } = useTitle()
  // It ends while the screen is frozen, and begins anew only after the headings are back.
  useLayoutEffect(followTitle, [followTitle])
  return <MeetHeading value={meetHeading}>{children}</MeetHeading>
}
