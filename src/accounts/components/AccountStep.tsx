import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { ScreenContainer } from '@/ui/screen/ScreenContainer'

type Props = PropsWithChildren<{ containerStyles?: StyleProp<ViewStyle>; testID?: string }>

/** The frame of every step, under its white header, that leads to an account or back into it. */
export const AccountStep = (props: Props) => (
  <ScreenContainer
    backgroundColor="background_plum_1"
    statusBarBackgroundColor="background_white"
    contentWrapperType="KeyboardAwareScrollView"
    {...props}
  />
)
