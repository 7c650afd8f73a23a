import { StyleSheet } from 'react-native'
import type { ScrollViewProps } from 'react-native'

import { ScrollWithHint } from '../scroll/ScrollWithHint'
import { rem } from '../theme/units'

/** What a modal says. Where that is too high it scrolls; the fields and buttons after it stay in sight. */
export const ModalBody = (props: ScrollViewProps) => (
  <ScrollWithHint
    arrowStyle={styles.arrow}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    {...props}
  />
)

const styles = StyleSheet.create({
  // In the card's margin, as far as there is room.
  arrow: { right: -rem(27), bottom: -rem(12) },
})
