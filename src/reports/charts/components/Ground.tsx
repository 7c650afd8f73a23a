import { Rect } from 'react-native-svg'

import { appColors } from '@/ui/theme/colors'
import type { Layout } from '../layout'
import type { Range } from '../types'

type Props = { layout: Layout; band?: Range }

/** What the plot lies on: plain, or tinted red around a white band of normal values. */
export function Ground({ layout: { plot, y }, band }: Props) {
  const between = (top: number, bottom: number) => ({
    x: plot.left,
    width: plot.right - plot.left,
    y: top,
    height: bottom - top,
  })
  const all = between(plot.top, plot.bottom)
  if (!band) return <Rect {...all} fill={appColors.background_purple_3} />
  return (
    <>
      <Rect {...all} fill={appColors.accent_redAlert} fillOpacity={0.3} />
      <Rect
        {...between(y(band[1]), y(band[0]))}
        fill={appColors.background_white}
        testID="chartBand"
      />
    </>
  )
}
