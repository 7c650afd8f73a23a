import { Fragment } from 'react'
import type { ReactNode } from 'react'
import { useSelector } from 'react-redux'

import { formatShortDate, onOneLine } from '@/core/time/formats'
import type { TranslationKey } from '@/i18n/types'
import type { DailyAnswer } from '../../answers'
import { ReportCard } from '../../components/ReportCard'
import { EmptyText } from '../../components/ReportRow'
import { getSelectedDay, getSelectedDayUnread } from '../selectors'

type Props<Item> = {
  title: TranslationKey
  emptyText: TranslationKey
  /** The lists of the day's report that the items come from. */
  from: readonly (keyof DailyAnswer)[]
  items?: readonly Item[]
  renderRow?: (item: Item) => ReactNode
}

/** A card with a row for each record of the day, or with a sentence that says that there is none. */
export function Section<Item>({ title, emptyText, from, items = [], renderRow }: Props<Item>) {
  const day = useSelector(getSelectedDay)
  const unread = useSelector(getSelectedDayUnread)
  return (
    <ReportCard title={title}>
      {items.map((item, index) => (
        <Fragment key={index}>{renderRow?.(item)}</Fragment>
      ))}
      {items.length === 0 && (
        <EmptyText
          isFaint={false}
          isUnread={from.some((list) => unread.includes(list))}
          translationKey={emptyText}
          options={{ date: onOneLine(formatShortDate(day ?? '')) }}
        />
      )}
    </ReportCard>
  )
}
