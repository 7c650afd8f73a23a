import { useRef } from 'react'
import type { ReactElement, ReactNode } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { CARD_RADIUS } from '@/ui/cards/cardFrame'
import { Sight } from '@/ui/scroll/Sight'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { PeriodAnswer } from '../answers'
import { NoLogs } from '../period/NoLogs'
import { PeriodPage } from '../period/PeriodPage'

type Props<Row> = {
  /** What stands above the card, and below it. */
  above?: ReactNode
  below?: ReactNode
  header: ReactNode
  /** Figures and a chart, between the header and the rows. */
  summary?: ReactNode
  rows: readonly Row[]
  keyOf: (row: Row) => string | number
  renderRow: (row: Row, index: number) => ReactElement
  /** What says that there are no rows, and the list of the report that they come from. */
  empty?: { text: TranslationKey; list: keyof PeriodAnswer }
  testID?: string
}

// Each report that arrives redraws all rows that are drawn.
const SCREENS_DRAWN = 5

/** The period over a card of rows. A period can hold years of logs, so the card is a list. */
export function DetailsPage<Row>(props: Props<Row>) {
  const { above, below, header, summary, rows, keyOf, renderRow, empty, testID } = props
  const list = useRef<FlatList>(null)
  return (
    <PeriodPage>
      <Sight scroll={list}>
        <FlatList
          ref={list}
          data={rows}
          keyExtractor={(row) => String(keyOf(row))}
          renderItem={({ item, index }) => (
            <View style={styles.card}>{renderRow(item, index)}</View>
          )}
          initialNumToRender={15}
          ListHeaderComponent={
            <View style={styles.column}>
              {above}
              <View style={[styles.card, styles.top]}>
                <View style={styles.header}>{header}</View>
                {summary}
                {rows.length === 0 && empty && (
                  <NoLogs isFaint={false} list={empty.list} translationKey={empty.text} />
                )}
              </View>
            </View>
          }
          ListFooterComponent={
            <View style={[styles.column, styles.end]}>
              <View style={[styles.card, styles.bottom]} />
              {below}
            </View>
          }
          showsVerticalScrollIndicator={false}
          testID={testID}
          windowSize={SCREENS_DRAWN}
        />
      </Sight>
    </PeriodPage>
  )
}

const styles = StyleSheet.create({
  column: { gap: Spacing.s },
  end: { paddingBottom: Spacing.l },
  card: {
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: appColors.border_gray_2,
    backgroundColor: appColors.background_white,
  },
  top: { borderTopWidth: 1, borderTopLeftRadius: CARD_RADIUS, borderTopRightRadius: CARD_RADIUS },
  bottom: {
    height: CARD_RADIUS,
    borderBottomWidth: 1,
    borderBottomLeftRadius: CARD_RADIUS,
    borderBottomRightRadius: CARD_RADIUS,
  },
  header: {
    marginBottom: Spacing.xs,
    paddingHorizontal: Spacing.m,
    paddingVertical: rem(13),
    borderBottomWidth: 1,
    borderBottomColor: appColors.border_gray_2,
  },
})
