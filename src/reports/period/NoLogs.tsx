import type { ComponentProps } from 'react'
import { useSelector } from 'react-redux'

import type { PeriodAnswer } from '../answers'
import { EmptyText } from '../components/ReportRow'
import { getIsUnread } from '../selectors'

type Props = Omit<ComponentProps<typeof EmptyText>, 'isUnread'> & { list: keyof PeriodAnswer }

/** Says that a list of the period's report is empty, if it is known to be. */
export const NoLogs = ({ list, ...text }: Props) => (
  <EmptyText isUnread={useSelector(getIsUnread(list))} {...text} />
)
