/*
 * Draws a speech bubble that can be pressed, with a pointer down to a tab of the bar below. The
 * outer view is as wide as the screen but takes no touches itself, so what lies beside the bubble
 * can still be pressed.
 */
import ChartLine from 'lucide-react-native/icons/chart-line'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { textSize } from '@/ui/theme/typography'
import { entireScreenWidth, rem } from '@/ui/theme/units'

/**
 * Holds for a bar of five equal tabs; with another number both the bubble and its pointer would
 * shift.
 */
const TAB_WIDTH = entireScreenWidth / 5
const POINTER = rem(15)

/** Stands in the cell of the last tab but one, and reaches over the last to the screen's edge. */
export const ReportsSummaryNotification = ({ onPress }: { onPress: () => void }) => (
  <View pointerEvents="box-none" style={styles.place}>
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.bubble}>
      <ChartLine color={appColors.primary_white} size={rem(25)} />
      <LocalisedText
        translationKey="app.reports.reportsSummaryNotification.text"
        color="primary_white"
        style={styles.text}
      />
    </TouchableOpacity>
    <View pointerEvents="none" style={styles.pointer} />
  </View>
)

/**
 * On a screen 375 wide a tab is 75, and the place moves right by that much to end at the screen's
 * edge. A pointer of 15 then has a right margin of 97.5 and its tip 112.5 from the edge, the
 * middle of the fourth tab. The pointer is an empty view whose top border alone has colour, and
 * its margin of -1 closes the seam to the bubble.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: rem(54),
    right: -TAB_WIDTH,
    width: entireScreenWidth,
    alignItems: 'flex-end',
  },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
    maxWidth: entireScreenWidth - 2 * Spacing.s,
    marginRight: Spacing.s,
    padding: Spacing.l,
    borderRadius: rem(20),
    backgroundColor: appColors.primary_blue,
  },
  text: { flexShrink: 1, fontSize: textSize(14) },
  pointer: {
    marginTop: -1,
    marginRight: 1.5 * TAB_WIDTH - POINTER,
    borderTopWidth: POINTER,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderTopColor: appColors.primary_blue,
    borderLeftColor: appColors.background_transparent,
    borderRightColor: appColors.background_transparent,
  },
})
