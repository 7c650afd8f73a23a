import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Spacing } from '@/ui/theme/spacing'
import { useSaveShield } from '@/ui/touch/useSaveShield'

type Props = {
  title: TranslationKey
  onPress: () => void
  isActive?: boolean
  /** Takes a log back, which should not look like the thing to do. */
  isUndo?: boolean
  testID?: string
}

/** The main button of a modal. */
export function LogButton({ isUndo = false, ...props }: Props) {
  const Button = isUndo ? OutlineButton : PrimaryButton
  useSaveShield(props.title)
  return <Button {...props} externalStyles={styles.button} />
}

const styles = StyleSheet.create({
  button: { width: '100%', marginTop: Spacing.l, marginBottom: Spacing.s },
})
