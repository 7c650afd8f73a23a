import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { rem } from '../theme/units'
import { TextLink } from './TextLink'

type Props = {
  title: TranslationKey
  onPress: () => void
  /** An inactive button only looks so: it still takes presses. */
  isActive?: boolean
  externalStyles?: StyleProp<ViewStyle>
  testID?: string
}

/** A text for a minor action, such as "Not now". */
export const SecondaryButton = ({ isActive = true, externalStyles, ...props }: Props) => (
  <TextLink
    {...props}
    role="button"
    style={[styles.frame, externalStyles]}
    textStyle={!isActive && styles.dimmed}
  />
)

const styles = StyleSheet.create({
  frame: { minWidth: rem(240), minHeight: Math.max(rem(48), 44) },
  dimmed: { opacity: 0.5 },
})
