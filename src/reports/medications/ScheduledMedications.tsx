import { Fragment } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useIsLargeText } from '@/ui/text/useIsLargeText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { ReportMedication } from '../answers'
import { RowText, RowValue } from '../components/ReportRow'
import { MedicationLabel } from './MedicationLabel'

const COLUMNS = [
  { count: 'taken', width: '30%' },
  { count: 'skipped', width: '30%' },
  { count: 'missed', width: '40%' },
] as const

type Count = (typeof COLUMNS)[number]['count']

/** "100/100" no longer fits a column beside the name. */
const MOST_DOSES_BESIDE = 99
/** The headings come again, so that no screen of a long list is bare figures. */
const LINES_UNDER_HEADINGS = 8

/** "3/4". A count that was left out is 0; one that could not be read leaves its place empty. */
const shareOf = (count: number | null | undefined, total: number | null) =>
  count === null ? '' : [count ?? 0, total].filter((figure) => figure !== null).join('/')

/** Of each medication's doses, how many were taken, skipped and not logged. */
export function ScheduledMedications({ medications }: { medications: ReportMedication[] }) {
  const isBeside =
    !useIsLargeText() && medications.every(({ total }) => (total ?? 0) <= MOST_DOSES_BESIDE)
  const line = [styles.line, isBeside && styles.beside]

  const columns = (renderCell: (count: Count) => ReactNode) => (
    <View style={[styles.columns, isBeside && styles.columnsBeside]}>
      {COLUMNS.map(({ count, width }) => (
        <View key={count} style={{ width }}>
          {renderCell(count)}
        </View>
      ))}
    </View>
  )

  const headings = (
    <View style={line}>
      {columns((count) => (
        <RowText
          translationKey={`app.reports.medicationDetails.${count}Heading`}
          typography="extraSmallDescription"
          textAlign="center"
        />
      ))}
    </View>
  )

  return medications.map((medication, index) => (
    <Fragment key={index}>
      {index % LINES_UNDER_HEADINGS === 0 && headings}
      <View style={line}>
        <MedicationLabel medication={medication} style={isBeside && styles.labelBeside} />
        {columns((count) => (
          <RowValue verbatim={shareOf(medication[count], medication.total)} textAlign="center" />
        ))}
      </View>
    </Fragment>
  ))
}

const styles = StyleSheet.create({
  line: { rowGap: rem(2), paddingHorizontal: Spacing.m, paddingVertical: rem(8) },
  beside: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  labelBeside: { width: '40%' },
  columns: { flexDirection: 'row' },
  columnsBeside: { width: '60%' },
})
