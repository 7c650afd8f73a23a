import CalendarCheck from 'lucide-react-native/icons/calendar-check'
import ClipboardList from 'lucide-react-native/icons/clipboard-list'
import Pill from 'lucide-react-native/icons/pill'
import { StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { ITEM_PICTURE_SIZE } from './cardStyles'

export const SCHEDULE_ITEM_ICONS = { medication: Pill, appointment: CalendarCheck }

const icons = { ...SCHEDULE_ITEM_ICONS, questionnaire: ClipboardList }
export type PicturedType = keyof typeof icons

const tints = {
  medication: { ink: appColors.primary_purple, ground: appColors.background_purple_2 },
  appointment: { ink: appColors.primary_blue, ground: appColors.secondary_teal },
  questionnaire: { ink: appColors.primary_plum, ground: appColors.background_plum_2 },
}

type Props = { type: PicturedType; size?: number }

/** Tells the kinds of item apart at a glance. */
export function ItemPicture({ type, size = ITEM_PICTURE_SIZE }: Props) {
  const Icon = icons[type]
  const { ink, ground } = tints[type]
  return (
    <View style={[styles.disc, { width: size, height: size, backgroundColor: ground }]}>
      <Icon color={ink} size={size / 2} />
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: '50%' },
})
