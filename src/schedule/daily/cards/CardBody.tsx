import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { PropsWithChildren, Ref } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { cardStyles } from './cardStyles'
import { ItemPicture } from './ItemPicture'
import type { PicturedType } from './ItemPicture'

type Props = PropsWithChildren<{
  type: PicturedType
  onPress?: () => void
  disabled?: boolean
  hasArrow?: boolean
  testID: string
  ref?: Ref<View>
}>

/** What an item is, between its picture and the arrow that opens it. */
export const CardBody = ({ type, hasArrow = true, children, ...pressable }: Props) => (
  <Pressable
    {...pressable}
    accessibilityRole="button"
    style={({ pressed }) => [cardStyles.row, styles.body, pressed && styles.pressed]}
  >
    <ItemPicture type={type} />
    <View style={styles.texts}>{children}</View>
    {hasArrow && (
      <View style={styles.arrow}>
        <ChevronRight color={appColors.primary_blueOpaque} size={rem(22)} />
      </View>
    )}
  </Pressable>
)

const styles = StyleSheet.create({
  body: { paddingVertical: rem(12) },
  pressed: { backgroundColor: appColors.background_purple_2 },
  texts: { flex: 1, justifyContent: 'center', gap: rem(1) },
  arrow: { justifyContent: 'center' },
})
