import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { ScrollWithHint } from '../scroll/ScrollWithHint'
import { rem } from '../theme/units'

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle>; testID?: string }>

/** What a modal says. Where that is too high it scrolls; the fields and buttons after it stay in sight. */
export const ModalBody = ({ style, testID, children }: Props) => (
  <ScrollWithHint
    arrowStyle={styles.arrow}
    contentContainerStyle={style}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    testID={testID}
  >
    {children}
  </ScrollWithHint>
)

const styles = StyleSheet.create({
  // Half in the card's margin, where it covers fewer words.
  arrow: { right: -rem(18), bottom: -rem(6) },
})
