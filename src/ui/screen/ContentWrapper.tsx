/*
 * Puts its children into a plain View or one of two scrolling containers, chosen by
 * contentWrapperType. A scrolling one shares a single ref between Sight and ScrollWithHint, so
 * both work with the same scroll view.
 */
import { useRef } from 'react'
import type { PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { FieldsScroll } from '../scroll/FieldsScroll'
import { ScrollWithHint } from '../scroll/ScrollWithHint'
import { Sight } from '../scroll/Sight'
import { defaultScrollPadding } from '../theme/spacing'

const scrolls = { ScrollView, KeyboardAwareScrollView: FieldsScroll }

/**
 * Follows the keys of scrolls, so a container added there can be chosen at once.
 */
export type ContentWrapperType = 'View' | keyof typeof scrolls

type Props = PropsWithChildren<{
  contentWrapperType: ContentWrapperType
  styles?: StyleProp<ViewStyle>
  /** How far above the keyboard the focused field is kept. */
  extraHeight?: number
  testID?: string
}>

/**
 * For a View, styles apply to the box itself and extraHeight has no effect; otherwise they apply
 * to the scrolled content.
 */
export function ContentWrapper({
  contentWrapperType,
  styles,
  extraHeight = defaultScrollPadding,
  testID,
  children,
}: Props) {
  // Stands before the early return because hooks must run in the same order on each render, even
  // if the type changes.
  const scroll = useRef<ScrollView>(null)
  if (contentWrapperType === 'View')
    return (
      <View style={styles} testID={testID}>
        {children}
      </View>
    )
  return (
    <Sight scroll={scroll}>
      <ScrollWithHint
        ref={scroll}
        Scroll={scrolls[contentWrapperType]}
        bottomOffset={extraHeight}
        contentContainerStyle={styles}
        testID={testID}
      >
        {children}
      </ScrollWithHint>
    </Sight>
  )
}
