import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { rem } from '@/ui/theme/units'

type Props = { title: TranslationKey; onPress: () => void; testID?: string }

/** The one button of a page before the first question, or after the last. */
export const PageAction = ({ onPress, ...props }: Props) => (
  <PrimaryButton {...props} onPress={() => onPress()} externalStyles={styles.button} />
)

const styles = StyleSheet.create({ button: { width: rem(240), maxWidth: '100%' } })
