/*
 * Draws the grid lines and labels of a chart from a finished layout. Positions come from the
 * layout's two scales, `x` for times and `y` for values, so the axes line up with whatever else is
 * drawn from the same layout. Nothing is measured or left out here except the text of ticks with
 * an empty label.
 */
import { G, Line, Text } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'
import { RoundSansFont } from '@/ui/theme/fonts'
import { DAY_LABEL_GAP, LINE_HEIGHT, VALUE_LABEL_GAP } from '../layout'
import type { Layout } from '../layout'

/** How far under the middle of a digit its baseline lies, in font sizes. */
const HALF_A_DIGIT = 0.35

export function Axes({ layout }: { layout: Layout }) {
  const { plot, fontSize, x, y, valueTicks, dayTicks } = layout
  // A horizontal line over the full width of the plot, at a given height.
  const across = (at: number) => ({ x1: plot.left, x2: plot.right, y1: at, y2: at })
  const look = {
    fontSize,
    fontFamily: RoundSansFont.regular,
    fill: appColors.primary_blue,
    fillOpacity: 0.6,
  }
  // Every value tick keeps its line even without a label. SVG places text by its baseline, so
  // value labels move down by 0.35 of the font size, 3.5 at size 10, to centre on their line.
  return (
    <>
      <G stroke={appColors.border_gray_1} strokeWidth={1}>
        {valueTicks.map(({ value }) => (
          <Line key={value} {...across(y(value))} />
        ))}
        <Line {...across(plot.bottom)} />
      </G>
      {valueTicks
        .filter(({ label }) => label)
        .map(({ value, label }) => (
          <Text
            key={value}
            {...look}
            x={plot.left - VALUE_LABEL_GAP}
            y={y(value) + HALF_A_DIGIT * fontSize}
            textAnchor="end"
          >
            {label}
          </Text>
        ))}
      {dayTicks.flatMap(({ value, label }) =>
        // A text of a drawing has no line breaks.
        label.split('\n').map((words, row) => (
          <Text
            key={`${value}-${row}`}
            {...look}
            x={x(value)}
            y={plot.bottom + DAY_LABEL_GAP + (row + 1) * LINE_HEIGHT * fontSize}
            textAnchor="middle"
          >
            {words}
          </Text>
        )),
      )}
    </>
  )
}
