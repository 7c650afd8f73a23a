import { View } from 'react-native'
import type { ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { vrem } from '../theme/units'

/** Keeps its content clear of the phone's lower edge. */
export function CustomSafeArea({ style, ...props }: ViewProps) {
  const { bottom } = useSafeAreaInsets()
  return <View {...props} style={[{ paddingBottom: bottom || vrem(20) }, style]} />
}
