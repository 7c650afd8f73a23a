import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { touchArea } from '../buttons/touchArea'
import { rem, TOUCH_SIZE, vrem } from '../theme/units'

type Props = PropsWithChildren<{
  side: 'left' | 'right'
  label: 'app.general.back' | 'app.general.close'
  onPress?: () => void
  testID?: string
}>

/** A picture to press in an upper corner of a modal's card. */
export const CornerButton = ({ side, label, ...pressableProps }: Props) => (
  <Pressable
    accessibilityLabel={I18n.t(label)}
    accessibilityRole="button"
    style={[touchArea.area, styles.button, styles[side]]}
    {...pressableProps}
  />
)

const PICTURE = 25

const aroundPicture = (TOUCH_SIZE - PICTURE) / 2

const styles = StyleSheet.create({
  button: { position: 'absolute', zIndex: 1 },
  right: { top: rem(15) - aroundPicture, right: rem(15) - aroundPicture },
  left: { top: vrem(17) - aroundPicture, left: rem(15) - aroundPicture },
})
