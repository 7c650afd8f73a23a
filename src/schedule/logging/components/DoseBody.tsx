import type { PropsWithChildren } from 'react'

import { isAsNeeded } from '../medication/submission'
import type { Dose } from '../medication/types'
import { LogBody } from './LogBody'

type Props = PropsWithChildren<{ dose: Dose }>

/** What a modal says of one dose. */
export const DoseBody = ({ dose, children }: Props) => (
  <LogBody due={isAsNeeded(dose) ? undefined : dose.date} type="medication" verbatim={dose.title}>
    {children}
  </LogBody>
)
