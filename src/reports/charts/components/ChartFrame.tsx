/*
 * Puts a chart together: it measures the width, lays the chart out for the range in view and
 * stacks ground, axes and series in that order, so that the data lies on top. A chart that can be
 * zoomed hands its drawing function to the zoom area, which calls it with the range shown; any
 * other is drawn once over its whole range.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'

import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { figuresOf } from '../figures'
import { layOut, plotOf, timeEdges } from '../layout'
import type { Chart, Range } from '../types'
import { Axes } from './Axes'
import { Ground } from './Ground'
import { Series } from './Series'
import { useLabelSize } from './useLabelSize'
import { useWidth } from './useWidth'
import { ZoomArea } from './ZoomArea'

type Props = { chart: Chart; name: TranslationKey }

/** Draws values over time, as wide as the card that it stands in. */
export const ChartFrame = memo(({ chart, name }: Props) => {
  const { width, onLayout } = useWidth()
  const fontSize = useLabelSize()
  const plot = plotOf(chart, width, fontSize)
  const { range, isZoomable } = chart.timeAxis

  // Until the first measurement there is no width to lay out for. The frame already has its full
  // height by then, so the content below doesn't jump.
  const draw = (shown: Range) => {
    if (width === 0) return null
    const layout = layOut(chart, plot, shown, fontSize)
    return (
      <Svg width={width} height={plot.fullHeight}>
        <Ground layout={layout} band={chart.valueAxis.band} />
        <Axes layout={layout} />
        <Series chart={chart} layout={layout} />
      </Svg>
    )
  }

  // The drawing is one image to a screen reader, described by its figures. These need at least one
  // dot or bar, as the latest reading is found by a `reduce` without a starting value.
  return (
    <View
      accessible
      role="img"
      aria-label={I18n.t('app.reports.chart', { name: I18n.t(name), ...figuresOf(chart) })}
      onLayout={onLayout}
      style={[styles.frame, { height: plot.fullHeight }]}
    >
      {isZoomable ? (
        // Another range starts with all of it in view.
        <ZoomArea key={range.join()} whole={range} edges={timeEdges(plot)}>
          {draw}
        </ZoomArea>
      ) : (
        draw(range)
      )}
    </View>
  )
})
ChartFrame.displayName = 'ChartFrame'

const styles = StyleSheet.create({
  frame: { marginHorizontal: Spacing.s, marginVertical: VerticalSpacing.s },
})
