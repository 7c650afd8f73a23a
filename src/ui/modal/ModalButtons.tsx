import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import type { PrimaryButtonProps } from '../buttons/PrimaryButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { TextLink } from '../buttons/TextLink'
import { Spacing } from '../theme/spacing'

export type ModalButtonsProps = {
  button: PrimaryButtonProps
  /** The lesser answer; "Cancel" unless it has a title. */
  link?: {
    title?: TranslationKey
    onPress: () => void
    /** It throws away what was typed, so a hand that slips off the button must not reach it. */
    isLoss?: boolean
    testID?: string
  }
}

/** The foot of a modal. */
export const ModalButtons = ({ button, link }: ModalButtonsProps) => (
  <View style={[styles.foot, link && styles.endsInLink]}>
    <PrimaryButton {...button} externalStyles={styles.button} />
    {link && (
      <TextLink
        {...link}
        role="button"
        style={link.isLoss && styles.apart}
        title={link.title ?? 'app.general.cancel'}
      />
    )}
  </View>
)

const styles = StyleSheet.create({
  foot: { alignSelf: 'stretch', gap: Spacing.s },
  // A link brings room of its own.
  endsInLink: { marginBottom: -Spacing.m },
  button: { width: '100%' },
  apart: { marginTop: Spacing.l },
})
