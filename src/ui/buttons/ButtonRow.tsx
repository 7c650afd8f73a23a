import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'

import { Spacing } from '../theme/spacing'
import { buttonFrame } from './buttonFrame'
import { OutlineButton } from './OutlineButton'
import type { PrimaryButtonProps } from './PrimaryButton'
import { PrimaryButton } from './PrimaryButton'
import { TextLink } from './TextLink'

type Props = {
  back: ComponentProps<typeof OutlineButton>
  forward: PrimaryButtonProps
  /** The way out, below them. */
  link?: ComponentProps<typeof TextLink>
  style?: StyleProp<ViewStyle>
}

/** The way back and the way on, side by side. */
export const ButtonRow = ({ back, forward, link, style }: Props) => (
  <View style={[styles.buttons, style]}>
    <View style={styles.row}>
      <OutlineButton {...back} externalStyles={styles.half} />
      <PrimaryButton {...forward} externalStyles={styles.half} />
    </View>
    {link && <TextLink {...link} role="button" />}
  </View>
)

const styles = StyleSheet.create({
  buttons: { gap: Spacing.s, marginTop: buttonFrame.marginTop },
  row: { flexDirection: 'row', gap: Spacing.s },
  half: { flex: 1, minWidth: 0, marginTop: 0, alignSelf: 'stretch' },
})
