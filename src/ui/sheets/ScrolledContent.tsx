import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { CustomSafeArea } from '../screen/CustomSafeArea'

type Props = { contentContainerStyle?: StyleProp<ViewStyle>; children: ReactNode }

/** Content that scrolls once its sheet cannot grow any more. */
export const ScrolledContent = ({ contentContainerStyle, children }: Props) => (
  <BottomSheetScrollView
    contentContainerStyle={contentContainerStyle}
    keyboardShouldPersistTaps="handled"
  >
    <CustomSafeArea>{children}</CustomSafeArea>
  </BottomSheetScrollView>
)
