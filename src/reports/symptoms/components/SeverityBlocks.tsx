import { StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { useWidth } from '../../charts/components/useWidth'
import type { SeverityChart } from '../severityChart'

const WIDEST = rem(6)
/** Over months a day's share of the plot would be too thin to see. */
const THINNEST = 1.5
const SHARE_OF_A_COLUMN = 0.75
const CURVE = rem(5)

const ends = (isJoined: boolean) => (isJoined ? 0 : CURVE)

/** Lies over the bands. Only logs have a view, so a long period costs nothing by itself. */
export function SeverityBlocks({ chart: { dayCount, bands, blocks } }: { chart: SeverityChart }) {
  const { width: plotWidth, onLayout } = useWidth()
  const width = Math.max(Math.min(WIDEST, (SHARE_OF_A_COLUMN * plotWidth) / dayCount), THINNEST)
  const bandHeight = 100 / bands.length
  return (
    <View style={StyleSheet.absoluteFill} onLayout={onLayout}>
      {blocks.map(({ day, grade, color, isJoinedAbove, isJoinedBelow }, index) => (
        <View
          key={index}
          testID={`color_${appColors[color]}-grade_${grade}`}
          style={{
            position: 'absolute',
            left: `${(100 * (day + 0.5)) / dayCount}%`,
            marginLeft: -width / 2,
            width,
            top: `${bandHeight * bands.findIndex((band) => band.grade === grade)}%`,
            height: `${bandHeight}%`,
            backgroundColor: appColors[color],
            borderTopLeftRadius: ends(isJoinedAbove),
            borderTopRightRadius: ends(isJoinedAbove),
            borderBottomLeftRadius: ends(isJoinedBelow),
            borderBottomRightRadius: ends(isJoinedBelow),
          }}
        />
      ))}
    </View>
  )
}
