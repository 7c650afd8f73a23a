import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G } from 'react-native-svg'

import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

export const RING_SIZE = rem(40)
const CENTRE = RING_SIZE / 2
const WIDTH = rem(6)
const RADIUS = CENTRE - WIDTH / 2
const LENGTH = 2 * Math.PI * RADIUS

/** A ring that fills clockwise from its top, around its whole percentage. */
export const ProgressRing = ({ percent }: { percent: number }) => (
  <View style={styles.ring}>
    <Svg aria-hidden height={RING_SIZE} style={StyleSheet.absoluteFill} width={RING_SIZE}>
      <G fill="none" strokeWidth={WIDTH} transform={`rotate(-90 ${CENTRE} ${CENTRE})`}>
        <Circle cx={CENTRE} cy={CENTRE} r={RADIUS} stroke={appColors.background_plum_1} />
        <Circle
          cx={CENTRE}
          cy={CENTRE}
          r={RADIUS}
          stroke={appColors.accent_red_1}
          strokeDasharray={[(LENGTH * percent) / 100, LENGTH]}
        />
      </G>
    </Svg>
    <LocalisedText
      verbatim={`${Math.trunc(percent)}%`}
      font="semiBold"
      allowFontScaling={false}
      style={styles.value}
    />
  </View>
)

const styles = StyleSheet.create({
  ring: { width: RING_SIZE, height: RING_SIZE, alignItems: 'center', justifyContent: 'center' },
  value: { fontSize: rem(11) },
})
