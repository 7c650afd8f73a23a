import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '../text/LocalisedText'
import { rem } from '../theme/units'
import { CircularProgress } from './CircularProgress'

export const RING_SIZE = rem(40)

/** A ring that fills clockwise from its top, around its whole percentage. */
export const ProgressRing = ({ percent }: { percent: number }) => (
  <View style={styles.ring}>
    <View style={StyleSheet.absoluteFill}>
      <CircularProgress
        percentage={percent}
        size={RING_SIZE}
        strokeColor="accent_red_1"
        strokeWidth={rem(6)}
        trackColor="background_plum_1"
      />
    </View>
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
