import { Fragment } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import type { TranslationKey } from '@/i18n/types'
import { ReportCard } from '../../components/ReportCard'
import { EmptyText, RowText } from '../../components/ReportRow'
import { formatTimeDMMMYYYY } from '../../formatters'
import { getSelectedDay } from '../selectors'

type Props<Item> = {
  title: TranslationKey
  emptyText: TranslationKey
  items?: readonly Item[]
  renderRow?: (item: Item) => ReactNode
}

/** A card with a row for each record of the day, or with a sentence that says that there is none. */
export function Section<Item>({ title, emptyText, items = [], renderRow }: Props<Item>) {
  const day = useSelector(getSelectedDay)
  return (
    <ReportCard title={title}>
      {items.map((item, index) => (
        <Fragment key={index}>{renderRow?.(item)}</Fragment>
      ))}
      {items.length === 0 && (
        <EmptyText translationKey={emptyText} options={{ date: formatTimeDMMMYYYY(day ?? '') }} />
      )}
    </ReportCard>
  )
}

/** A time of day, and beside it what happened then. */
export const TimedLabel = ({ time, text }: { time: string; text?: string }) => (
  <>
    <RowText verbatim={time} style={styles.time} />
    {!!text && <RowText verbatim={text} />}
  </>
)

const styles = StyleSheet.create({ time: { fontVariant: ['tabular-nums'] } })
