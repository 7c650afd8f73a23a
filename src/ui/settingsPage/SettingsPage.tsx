import type { PropsWithChildren } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'

import { FieldsScroll } from '../scroll/FieldsScroll'
import { ScrollWithHint } from '../scroll/ScrollWithHint'
import { appColors } from '../theme/colors'
import { defaultScrollPadding, Spacing, VerticalSpacing } from '../theme/spacing'

type Props = PropsWithChildren<{
  /** The content is made of bands, which reach from edge to edge. */
  isEdgeToEdge?: boolean
  /** How far above the keyboard the focused field is kept. */
  extraHeight?: number
  keyboardDismissMode?: 'on-drag'
  testID?: string
  scrollTestID?: string
}>

/** The scrolling page of a setting, between a white header and the tabs. */
export function SettingsPage(props: Props) {
  const { isEdgeToEdge = false, extraHeight = defaultScrollPadding } = props
  return (
    <View style={styles.page} testID={props.testID}>
      <StatusBar barStyle="dark-content" />
      <ScrollWithHint
        Scroll={FieldsScroll}
        bottomOffset={extraHeight}
        contentContainerStyle={[styles.content, !isEdgeToEdge && styles.inset]}
        keyboardDismissMode={props.keyboardDismissMode}
        testID={props.scrollTestID}
      >
        {props.children}
      </ScrollWithHint>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.background_purple_3 },
  content: { flexGrow: 1, paddingBottom: VerticalSpacing.l },
  inset: { paddingHorizontal: Spacing.screenX, paddingTop: VerticalSpacing.l },
})
