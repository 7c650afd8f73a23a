import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { CancelButton } from '../buttons/CancelButton'
import type { PrimaryButtonProps } from '../buttons/PrimaryButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { Spacing } from '../theme/spacing'

export type ModalButtonsProps = {
  button: PrimaryButtonProps
  /** The lesser answer; "Cancel" unless it has a title. */
  link?: {
    title?: TranslationKey
    onPress: () => void
    testID?: string
  }
}

/** The foot of a modal. */
export const ModalButtons = ({ button, link }: ModalButtonsProps) => (
  <View style={[styles.foot, link && styles.endsInLink]}>
    <PrimaryButton {...button} externalStyles={styles.button} />
    {link && <CancelButton label={link.title} onPress={link.onPress} testID={link.testID} />}
  </View>
)

const styles = StyleSheet.create({
  foot: { alignSelf: 'stretch', gap: Spacing.s },
  // A link brings room of its own.
  endsInLink: { marginBottom: -Spacing.m },
  button: { width: '100%' },
})
