/*
 * Centres a picture, a translated line and then any children in a column, with equal gaps between
 * them.
 */
import type { ComponentType, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '../text/LocalisedText'
import { Spacing, VerticalSpacing } from '../theme/spacing'
import { vrem } from '../theme/units'

type Props = PropsWithChildren<{
  /**
   * Takes the component itself, not a finished element, because the notice decides the size.
   */
  Picture: ComponentType<{ size: number }>
  text: TranslationKey
  testID?: string
}>

/** Stands where a list has nothing to show; its children lead on. */
export const EmptyNotice = ({ Picture, text, testID, children }: Props) => (
  <View style={styles.notice} testID={testID}>
    <Picture size={vrem(140)} />
    <LocalisedText translationKey={text} typography="description" textAlign="center" />
    {children}
  </View>
)

/**
 * flexGrow lets the notice take up spare height in its parent, which is what gives justifyContent
 * room to centre; with longer content it can still grow past that.
 */
const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VerticalSpacing.l,
    paddingHorizontal: Spacing.screenX,
    paddingVertical: VerticalSpacing.xxl,
  },
})
