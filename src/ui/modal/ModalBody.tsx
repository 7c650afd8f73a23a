import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { ScrollWithHint } from '../scroll/ScrollWithHint'

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle>; testID?: string }>

/** What a modal says. Where that is too high it scrolls, and the buttons after it stay in sight. */
export const ModalBody = ({ style, testID, children }: Props) => (
  <ScrollWithHint
    contentContainerStyle={style}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    testID={testID}
  >
    {children}
  </ScrollWithHint>
)
