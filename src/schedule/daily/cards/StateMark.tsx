import Check from 'lucide-react-native/icons/check'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import Minus from 'lucide-react-native/icons/minus'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { PulsatingDot } from '@/ui/animation/PulsatingDot'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { CardState } from './cardState'
import { logIconSize } from './cardStyles'

const sign = { color: appColors.primary_white, size: logIconSize * 0.7, strokeWidth: 3.5 }

type Props = { state: CardState; isPulsing?: boolean }

/** The sign of how an item stands; the states differ in shape as well as in colour. */
export function StateMark({ state, isPulsing = false }: Props) {
  switch (state) {
    case 'logging':
      return <ActivityIndicator aria-hidden color={appColors.primary_blueOpaque} />
    case 'taken':
      return (
        <View style={[styles.disc, styles.taken]}>
          <Check {...sign} />
        </View>
      )
    case 'skipped':
      return (
        <View style={[styles.disc, styles.skipped]}>
          <Minus {...sign} />
        </View>
      )
    case 'missed':
      return <CircleAlert color={appColors.accent_redAlert} size={logIconSize * 1.15} />
    case 'logged':
      return isPulsing ? (
        <View style={[styles.disc, styles.due]}>
          <PulsatingDot customStyles={styles.dueDot} testID="pulsing-red-dot" />
        </View>
      ) : (
        <View style={styles.open} />
      )
  }
}

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

const styles = StyleSheet.create({
  disc: { ...disc(logIconSize), alignItems: 'center', justifyContent: 'center' },
  taken: { backgroundColor: appColors.accent_green },
  skipped: { backgroundColor: appColors.primary_blueOpaque },
  due: { borderWidth: rem(1.5), borderColor: appColors.accent_redAlert },
  dueDot: disc(logIconSize * 0.5),
  open: { ...disc(logIconSize * 0.7), backgroundColor: appColors.primary_purpleOpaque },
})
