import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { CloseButton } from '@/ui/buttons/CloseButton'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { ExerciseId } from '../breathingCards'
import { BreathingGuide } from '../components/BreathingGuide'

type Props = { exercise: ExerciseId; hideBreathingModal: () => void }

export const BreathingModal = ({ exercise, hideBreathingModal }: Props) => (
  <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen} testID="breathing-modal">
    <CloseButton
      hitSlop={rem(20)}
      onPress={hideBreathingModal}
      size={rem(28)}
      style={styles.close}
    />
    <BreathingGuide exercise={exercise} />
  </SafeAreaView>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  close: { alignSelf: 'flex-end', margin: rem(10) },
})
