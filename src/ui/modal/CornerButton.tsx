import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { rem, vrem } from '../theme/units'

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
    style={[styles.button, styles[side]]}
    {...pressableProps}
  />
)

const PICTURE = 25
const AREA = 44
const aroundPicture = (AREA - PICTURE) / 2

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    width: AREA,
    height: AREA,
    alignItems: 'center',
    justifyContent: 'center',
  },
  right: { top: rem(15) - aroundPicture, right: rem(15) - aroundPicture },
  left: { top: vrem(17) - aroundPicture, left: rem(15) - aroundPicture },
})
