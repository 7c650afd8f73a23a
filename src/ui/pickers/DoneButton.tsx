import type { StyleProp, ViewStyle } from 'react-native'

import { PrimaryButton } from '../buttons/PrimaryButton'
import { rem } from '../theme/units'

type Props = { onPress: () => void; containerStyle?: StyleProp<ViewStyle>; testID?: string }

export const DoneButton = ({ onPress, containerStyle, testID }: Props) => (
  <PrimaryButton
    title="app.general.done"
    onPress={onPress}
    externalStyles={[{ marginTop: 0, minWidth: rem(120) }, containerStyle]}
    testID={testID}
  />
)
