import { useMemo } from 'react'
import type { PropsWithChildren } from 'react'

import { VerticalSpacing } from '../theme/spacing'
import { SeenAreaContext } from './useBringIntoSight'
import type { SeenArea } from './useBringIntoSight'

const coveredByNothing = () => ({ top: 0, bottom: VerticalSpacing.m })

type Props = PropsWithChildren<Pick<SeenArea, 'scroll'> & Partial<SeenArea>>

/** Lies around a scroll view or a list, and lets each part of it come into sight. */
export function Sight({ scroll, getCovered = coveredByNothing, children }: Props) {
  const area = useMemo(() => ({ scroll, getCovered }), [scroll, getCovered])
  return <SeenAreaContext value={area}>{children}</SeenAreaContext>
}
