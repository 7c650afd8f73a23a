import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = PropsWithChildren<{ label: ReactNode; testID?: string }>

/** A line of a card: what is measured at the left, its value at the right. */
export const ReportRow = ({ label, testID, children }: Props) => (
  <View style={styles.row} testID={testID}>
    <View style={styles.label}>{label}</View>
    <View style={styles.value}>{children}</View>
  </View>
)

export const RowText = (props: LocalisedTextProps) => (
  <LocalisedText typography="smallDescription" style={styles.text} {...props} />
)

export const RowValue = ({ color = 'primary_purple', ...props }: LocalisedTextProps) => (
  <LocalisedText typography="smallDescriptionSemiBold" textAlign="right" color={color} {...props} />
)

/** A time of day, and beside it what happened then. */
export const TimedLabel = ({ time, text }: { time: string; text?: string }) => (
  <>
    <RowText verbatim={time} style={styles.time} />
    {!!text && <RowText verbatim={text} />}
  </>
)

type EmptyTextProps = {
  translationKey: TranslationKey
  options?: TextOptions
  /** On the cards of a summary it is faint. */
  isFaint?: boolean
  isUnread?: boolean
}

/** What stands in place of rows. Where they could not be read, it must not say that there are none. */
export const EmptyText = ({ translationKey, options, ...props }: EmptyTextProps) => (
  <RowText
    translationKey={props.isUnread ? 'app.general.errors.notLoaded' : translationKey}
    options={options}
    style={[styles.empty, (props.isFaint ?? true) && styles.faint]}
  />
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s,
    paddingHorizontal: Spacing.m,
    paddingVertical: rem(8),
  },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
  value: { maxWidth: '55%', alignItems: 'flex-end' },
  text: { flexShrink: 1 },
  time: { fontVariant: ['tabular-nums'] },
  empty: { paddingHorizontal: Spacing.m, paddingVertical: Spacing.s },
  faint: { opacity: 0.5 },
})
