import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { rem } from '@/ui/theme/units'

type Props = { title: TranslationKey; onPress: () => void }

/** The one button of the pages before the first question. */
export const StartButton = ({ title, onPress }: Props) => (
  <PrimaryButton title={title} onPress={() => onPress()} externalStyles={styles.button} />
)

const styles = StyleSheet.create({ button: { width: rem(240), maxWidth: '100%' } })
