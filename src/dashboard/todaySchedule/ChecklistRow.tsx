import type { PropsWithChildren } from 'react'

import { AccordionRow } from '@/ui/cards/AccordionRow'
import { DoneMark, NotDoneMark } from '@/ui/cards/DoneMark'
import { LocalisedText } from '@/ui/text/LocalisedText'

type Props = PropsWithChildren<{
  time: string
  isDone: boolean
  onPress: () => void
  testID?: string
}>

export const ChecklistRow = ({ time, isDone, children, ...press }: Props) => (
  <AccordionRow mark={isDone ? <DoneMark testID="completedIcon" /> : <NotDoneMark />} {...press}>
    <LocalisedText verbatim={time} typography="smallDescriptionSemiBold" color="primary_purple" />
    {children}
  </AccordionRow>
)
