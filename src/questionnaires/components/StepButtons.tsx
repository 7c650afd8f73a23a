import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { Spacing } from '@/ui/theme/spacing'

type Props = {
  back: ComponentProps<typeof OutlineButton>
  next: ComponentProps<typeof PrimaryButton>
  save?: ComponentProps<typeof TextLink>
  style: StyleProp<ViewStyle>
}

/** Back and Next side by side, over the way to go on later. */
export const StepButtons = ({ back, next, save, style }: Props) => (
  <View style={[styles.buttons, style]}>
    <View style={styles.row}>
      <OutlineButton {...back} externalStyles={styles.half} />
      <PrimaryButton {...next} externalStyles={styles.half} />
    </View>
    {save && <TextLink {...save} role="button" />}
  </View>
)

const styles = StyleSheet.create({
  buttons: { gap: Spacing.xs },
  row: { flexDirection: 'row', gap: Spacing.s },
  half: { flex: 1, minWidth: 0, marginTop: 0, alignSelf: 'stretch' },
})
