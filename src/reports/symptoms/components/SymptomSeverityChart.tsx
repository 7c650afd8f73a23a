import { StyleSheet, View } from 'react-native'

import { formatDayAndMonth } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { dangerousGradeTint } from '@/ui/theme/gradeColors'
import { Spacing } from '@/ui/theme/spacing'
import { useLabelSize } from '../../charts/components/useLabelSize'
import { labelWidth } from '../../charts/layout'
import type { SeverityChart } from '../severityChart'
import { SeverityBlocks } from './SeverityBlocks'

const BAND_HEIGHT = 32

const CAPTION = 'Grades'

const Label = ({ text }: { text: string | number }) => (
  <LocalisedText
    verbatim={text}
    allowFontScaling={false}
    style={[styles.label, { fontSize: useLabelSize() }]}
  />
)

/** A band for each grade and a column for each day, with a block for each log. */
export function SymptomSeverityChart({ chart }: { chart: SeverityChart }) {
  const gradeColumn = [styles.gradeColumn, { minWidth: labelWidth(CAPTION, useLabelSize()) }]
  return (
    <View
      accessible
      role="img"
      aria-label={I18n.t('app.reports.symptomOverview.title')}
      style={styles.chart}
    >
      <View>
        {chart.bands.map(({ grade, isDanger }, index) => (
          <View
            key={grade}
            style={[styles.band, isDanger && styles.danger, index > 0 && styles.ruled]}
          >
            <View style={gradeColumn}>
              <Label text={grade || '-'} />
            </View>
          </View>
        ))}
        <View style={[StyleSheet.absoluteFill, styles.row]}>
          <View style={gradeColumn} />
          <View style={styles.plot}>
            <SeverityBlocks chart={chart} />
          </View>
        </View>
      </View>
      <View style={styles.row}>
        <View style={gradeColumn}>
          <Label text={CAPTION} />
        </View>
        <View style={[styles.plot, styles.days, chart.dayCount === 1 && styles.onlyDay]}>
          {chart.labelledDays.map((day) => (
            <Label key={day} text={formatDayAndMonth(day)} />
          ))}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  chart: { gap: Spacing.xs, marginHorizontal: Spacing.s, marginVertical: Spacing.s },
  row: { flexDirection: 'row' },
  gradeColumn: { width: '12.5%' },
  plot: { flex: 1 },
  band: {
    height: BAND_HEIGHT,
    justifyContent: 'center',
    backgroundColor: appColors.background_purple_3,
  },
  danger: { backgroundColor: dangerousGradeTint },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: appColors.border_gray_1 },
  days: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.xs },
  onlyDay: { justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center', opacity: 0.6 },
})
