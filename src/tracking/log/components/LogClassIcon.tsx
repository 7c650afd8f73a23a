import type { LucideIcon } from 'lucide-react-native'
import Face from 'lucide-react-native/icons/face-slightly-smiling'
import Footprints from 'lucide-react-native/icons/footprints'
import HeartPulse from 'lucide-react-native/icons/heart-pulse'
import MoonStar from 'lucide-react-native/icons/moon-star'
import Stethoscope from 'lucide-react-native/icons/stethoscope'
import Thermometer from 'lucide-react-native/icons/thermometer'
import Weight from 'lucide-react-native/icons/weight'
import { StyleSheet, View } from 'react-native'

import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { DailyLogClass } from '../types'

const pictures = {
  SYMPTOMS: { Icon: Stethoscope, tint: appColors.background_plum_1 },
  TEMPERATURE: { Icon: Thermometer, tint: appColors.secondary_pink },
  FEELING: { Icon: Face, tint: appColors.secondary_orange },
  ACTIVITY: { Icon: Footprints, tint: appColors.secondary_green_2 },
  WEIGHT: { Icon: Weight, tint: appColors.secondary_teal },
  SLEEP: { Icon: MoonStar, tint: appColors.secondary_purple },
  BLOOD_PRESSURE: { Icon: HeartPulse, tint: appColors.secondary_blue },
}

const DISC_TO_ICON = 1.6

type Look = {
  Icon: LucideIcon
  tint: string
  size?: number
  /** For a screen reader, where no text beside it tells what it stands for. */
  name?: string
}

/** The picture of a class of logs, on a disc of its own colour. */
export const LogClassIcon = ({
  logClass,
  ...look
}: { logClass: DailyLogClass } & Partial<Look>) => <IconDisc {...pictures[logClass]} {...look} />

export function IconDisc({ Icon, tint, size = rem(30), name }: Look) {
  const width = size * DISC_TO_ICON
  return (
    <View
      {...(name ? { 'aria-label': name, role: 'img' } : { 'aria-hidden': true })}
      style={[styles.disc, { width, height: width, backgroundColor: tint }]}
    >
      <Icon color={appColors.primary_purple} size={size} strokeWidth={1.5} />
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: '50%' },
})
