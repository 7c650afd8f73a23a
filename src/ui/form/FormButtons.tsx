import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

import { CancelButton } from '../buttons/CancelButton'
import type { PrimaryButtonProps } from '../buttons/PrimaryButton'
import { PrimaryButton } from '../buttons/PrimaryButton'
import { Spacing } from '../theme/spacing'

type Props = { button: PrimaryButtonProps; cancel: ComponentProps<typeof CancelButton> }

/** The end of a form: at the foot of the page, unless the fields need more than that. */
export const FormButtons = ({ button, cancel }: Props) => (
  <View style={styles.end}>
    <PrimaryButton {...button} />
    <CancelButton {...cancel} />
  </View>
)

const styles = StyleSheet.create({ end: { marginTop: 'auto', gap: Spacing.s } })
