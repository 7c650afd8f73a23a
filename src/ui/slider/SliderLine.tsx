/*
 * Draws the slider's line as a gradient and lays thin separators over it at equal distances.
 */
import { StyleSheet, View } from 'react-native'

import { LinearGradient } from '@/platform/gradient'
import { appColors } from '../theme/colors'
import { rem, vrem } from '../theme/units'

type Props = { length: number; colors: readonly string[]; numberOfDegrees?: number }

/** The coloured line under the cursor, cut into equal degrees. */
export function SliderLine({ length, colors, numberOfDegrees = 1 }: Props) {
  // The colours arrive from the lower end upwards, while the gradient starts at the top. reverse()
  // works in place, so a copy is turned to spare the caller's array. At least two colours are
  // needed, or `next` is undefined.
  const [top, next, ...rest] = [...colors].reverse()
  // Five degrees on a length of 250 give separators at 50, 100, 150 and 200; one degree gives
  // none.
  const separators = Array.from({ length: numberOfDegrees - 1 }, (_, index) => index + 1)

  return (
    <View style={[styles.line, { height: length }]}>
      <LinearGradient colors={[top, next, ...rest]} style={styles.gradient} />
      {separators.map((number) => (
        <View
          key={number}
          style={[styles.separator, { top: (number * length) / numberOfDegrees }]}
          testID={`separator-${number}`}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { width: rem(10), backgroundColor: appColors.background_gray_2, borderRadius: rem(6) },
  gradient: { flex: 1, borderRadius: rem(6) },
  separator: {
    position: 'absolute',
    width: rem(10),
    height: vrem(3),
    backgroundColor: appColors.background_plum_2,
  },
})
