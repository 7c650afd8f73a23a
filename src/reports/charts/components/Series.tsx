/*
 * Draws a chart's line and above it the marks of its dots and bars, one path for each colour. The
 * clip cuts off what lies left or right of the plot, which matters once only part of the time
 * range is in view.
 */
import { useId } from 'react'
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'
import type { Layout } from '../layout'
import { linePath, markPaths } from '../paths'
import type { Chart } from '../types'

type Props = { chart: Chart; layout: Layout }

/** Cut off at the sides of the plot only: a dot on its upper edge stays whole. */
export function Series({ chart: { line, dots = [], bars = [] }, layout }: Props) {
  const { left, right, fullHeight } = layout.plot
  // The id must be unique, or charts on one page could use each other's clip. React's ids may
  // contain punctuation, which is stripped to suit the `url(#…)` reference.
  const clipId = `plot${useId().replace(/\W/g, '')}`
  return (
    <>
      <Defs>
        <ClipPath id={clipId}>
          <Rect x={left} y={0} width={right - left} height={fullHeight} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${clipId})`} strokeWidth={1.25} strokeLinejoin="round">
        {line && <Path d={linePath(line, layout)} stroke={appColors.primary_blue} fill="none" />}
        {markPaths(dots, bars, layout).map(([color, path]) => (
          <Path
            key={color}
            d={path}
            stroke={appColors[color]}
            fill={appColors[color]}
            testID={`chartMarks-${appColors[color]}`}
          />
        ))}
      </G>
    </>
  )
}
