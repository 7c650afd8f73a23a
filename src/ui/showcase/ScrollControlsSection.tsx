/*
 * Puts two lists of numbered lines into scroll controls of one fixed height, so that content which
 * overflows can be compared with content which fits.
 */
import { StyleSheet, View } from 'react-native'

import { ScrollControls } from '../scroll/ScrollControls'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { Spacing } from '../theme/spacing'

const Lines = ({ name, count }: { name: string; count: number }) => (
  <View style={styles.frame} testID={name}>
    <ScrollControls>
      {Array.from({ length: count }, (_, place) => (
        <LocalisedText key={place} verbatim={`Line ${place + 1}`} style={styles.line} />
      ))}
    </ScrollControls>
  </View>
)

export const ScrollControlsSection = () => (
  <>
    <Lines name="long" count={10} />
    <Lines name="short" count={2} />
  </>
)

/**
 * The two heights decide which list overflows: 10 lines of 50 need 500 in a frame of 200, while 2
 * lines need 100.
 */
const styles = StyleSheet.create({
  frame: { height: 200, marginTop: Spacing.l, backgroundColor: appColors.background_white },
  line: { height: 50, padding: Spacing.s },
})
