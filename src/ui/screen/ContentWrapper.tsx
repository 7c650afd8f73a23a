import { useRef } from 'react'
import type { PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { FieldsScroll } from '../scroll/FieldsScroll'
import { ScrollWithHint } from '../scroll/ScrollWithHint'
import { Sight } from '../scroll/Sight'
import { defaultScrollPadding } from '../theme/spacing'

export type ContentWrapperType = 'View' | 'KeyboardAwareScrollView' | 'ScrollView'

type Props = PropsWithChildren<{
  contentWrapperType: ContentWrapperType
  styles?: StyleProp<ViewStyle>
  /** How far above the keyboard the focused field is kept. */
  extraHeight?: number
  testID?: string
}>

export function ContentWrapper({
  contentWrapperType,
  styles,
  extraHeight = defaultScrollPadding,
  testID,
  children,
}: Props) {
  const scroll = useRef<ScrollView>(null)
  switch (contentWrapperType) {
    case 'View':
      return (
        <View style={styles} testID={testID}>
          {children}
        </View>
      )
    case 'ScrollView':
      return (
        <Sight scroll={scroll}>
          <ScrollView ref={scroll} contentContainerStyle={styles} testID={testID}>
            {children}
          </ScrollView>
        </Sight>
      )
    case 'KeyboardAwareScrollView':
      return (
        <Sight scroll={scroll}>
          <ScrollWithHint
            ref={scroll}
            Scroll={FieldsScroll}
            bottomOffset={extraHeight}
            contentContainerStyle={styles}
            testID={testID}
          >
            {children}
          </ScrollWithHint>
        </Sight>
      )
  }
}
