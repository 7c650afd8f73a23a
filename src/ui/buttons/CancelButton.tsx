import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { Spacing } from '../theme/spacing'
import { TextLink } from './TextLink'

type Props = { onPress: () => void; label?: TranslationKey }

/** A text that gives up what a modal or a form began. */
export const CancelButton = ({ onPress, label = 'app.general.cancel' }: Props) => (
  <TextLink onPress={onPress} role="button" style={styles.apart} title={label} />
)

const styles = StyleSheet.create({
  // Adds to the gap below the button that saves: a hand that slips off it throws nothing away.
  apart: { marginTop: Spacing.l },
})
