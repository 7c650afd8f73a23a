import Check from 'lucide-react-native/icons/check'
import { StyleSheet, View } from 'react-native'

import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { rem } from '../theme/units'

const SIZE = rem(25)

export type TickBoxProps = {
  isActive?: boolean
  activeCheckBoxBackground?: AppColor
  tickColor?: AppColor
  /** Any error outlines the box. */
  error?: unknown
  testID?: string
}

/** The square of a check box, and its tick. */
export function TickBox({
  isActive = false,
  activeCheckBoxBackground = 'primary_plum',
  tickColor = 'primary_white',
  error,
  testID,
}: TickBoxProps) {
  const active = appColors[activeCheckBoxBackground]
  return (
    <View
      style={[
        styles.box,
        isActive && { backgroundColor: active, borderColor: active },
        !!error && styles.wrong,
      ]}
      testID={testID}
    >
      {isActive && (
        <View testID={testID && `${testID}-tick`}>
          <Check color={appColors[tickColor]} size={rem(18)} strokeWidth={3} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    width: SIZE,
    height: SIZE,
    marginRight: rem(10),
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: appColors.primary_blue,
    borderRadius: rem(3),
    borderWidth: rem(1.5),
  },
  wrong: { borderColor: appColors.accent_redAlert },
})
