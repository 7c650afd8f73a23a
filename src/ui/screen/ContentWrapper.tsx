import { useRef } from 'react'
import type { ComponentRef, PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { KeyboardAwareScrollView } from '@/platform/keyboard'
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
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null)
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
          <KeyboardAwareScrollView
            ref={scroll}
            bottomOffset={extraHeight}
            contentContainerStyle={styles}
            keyboardShouldPersistTaps="handled"
            testID={testID}
          >
            {children}
          </KeyboardAwareScrollView>
        </Sight>
      )
  }
}
