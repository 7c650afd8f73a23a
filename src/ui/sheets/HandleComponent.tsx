import { BottomSheetHandle } from '@gorhom/bottom-sheet'
import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { appColors } from '../theme/colors'
import { rem, vrem } from '../theme/units'

type Props = BottomSheetHandleProps & ComponentProps<typeof BottomSheetHandle>

/** The short line at the top of a sheet, by which it is dragged. */
export const HandleComponent = ({ style, indicatorStyle, ...props }: Props) => (
  <BottomSheetHandle
    {...props}
    accessible={false}
    accessibilityHint={null}
    accessibilityLabel={null}
    accessibilityRole={null}
    style={style ?? styles.handle}
    indicatorStyle={indicatorStyle ?? styles.line}
  />
)

const styles = StyleSheet.create({
  handle: { alignItems: 'center', padding: 0, backgroundColor: appColors.background_white },
  line: {
    width: rem(48),
    height: vrem(4),
    marginTop: rem(9),
    borderRadius: rem(3),
    backgroundColor: appColors.border_gray_2,
  },
})
