import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { Spacing } from '../theme/spacing'
import { TextLink } from './TextLink'

type Props = { onPress: () => void; label?: TranslationKey; testID?: string }

/** The other answer, below the main button of a modal or a form: mostly a way out. */
export const CancelButton = ({ label = 'app.general.cancel', ...link }: Props) => (
  <TextLink {...link} role="button" style={styles.apart} title={label} />
)

const styles = StyleSheet.create({
  // Adds to the gap below the button: a hand that slips off it doesn't give the opposite answer.
  apart: { marginTop: Spacing.l },
})
