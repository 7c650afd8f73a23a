import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { rem } from '@/ui/theme/units'

type Props = { title: TranslationKey; onPress: () => void; testID: string }

/** The one button of the first and of the last page. */
export const PageAction = (props: Props) => (
  <PrimaryButton {...props} externalStyles={styles.button} />
)

const styles = StyleSheet.create({
  button: { width: '100%', minWidth: 0, maxWidth: rem(210), alignSelf: 'center' },
})
