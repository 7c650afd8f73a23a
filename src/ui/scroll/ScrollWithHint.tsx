import type { ComponentType, Ref, RefObject } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import type { FieldsScrollProps } from './FieldsScroll'
import { ScrollDownButton } from './ScrollDownButton'
import { useScrollIndicator } from './useScrollIndicator'

type Props = FieldsScrollProps & {
  /** What scrolls, if not a plain scroll view. */
  Scroll?: ComponentType<FieldsScrollProps & { ref?: Ref<ScrollView> }>
  ref?: RefObject<ScrollView | null>
  /** Where the arrow floats, if not in the corner. */
  arrowStyle?: StyleProp<ViewStyle>
}

/** Takes the height that is left beside its neighbours, and shows an arrow while there is more below. */
export function ScrollWithHint({ Scroll = ScrollView, ref, arrowStyle, ...props }: Props) {
  const { scrollView, scrollHandlers, scrollToEnd, isMoreBelow } = useScrollIndicator(ref)
  return (
    <View style={styles.frame}>
      <Scroll ref={scrollView} style={styles.scroll} {...scrollHandlers} {...props} />
      {isMoreBelow && <ScrollDownButton onPress={scrollToEnd} style={arrowStyle} />}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  // Browsers put the focus here when a modal opens, and would frame the whole text.
  scroll: { outlineStyle: 'solid', outlineWidth: 0 },
})
