import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { ExerciseId } from '../breathingCards'
import { BreathingGuide } from '../components/BreathingGuide'

type Props = { exercise: ExerciseId; hideBreathingModal: () => void }

export const BreathingModal = ({ exercise, hideBreathingModal }: Props) => (
  <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen} testID="breathing-modal">
    <Pressable
      accessibilityLabel={I18n.t('app.general.close')}
      accessibilityRole="button"
      hitSlop={rem(20)}
      onPress={hideBreathingModal}
      style={styles.close}
    >
      <X color={appColors.primary_blue} size={rem(28)} strokeWidth={2.5} />
    </Pressable>
    <BreathingGuide exercise={exercise} />
  </SafeAreaView>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.background_purple_3 },
  close: {
    minWidth: 44,
    minHeight: 44,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    margin: rem(10),
  },
})
