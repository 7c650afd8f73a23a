import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'
import type { ExerciseId } from '../breathingCards'
import { animations } from '../pictures/Animations'
import { rhythms } from '../rhythms'
import { useBreath } from '../useBreath'

const SIZE = Math.min(rem(300), vrem(340))

/** The animation inside the ring that a full breath reaches, and in words what to do. */
export function BreathingGuide({ exercise }: { exercise: ExerciseId }) {
  const { cue, secondsLeft, fullness } = useBreath(rhythms[exercise])
  const Animation = animations[exercise]
  return (
    <View style={styles.guide}>
      <View aria-hidden style={styles.ring}>
        <Animation fullness={fullness} />
      </View>
      <LocalisedText
        translationKey={`app.dashboard.breathing.cues.${cue}`}
        typography="screenTitle"
        aria-live="polite"
      />
      <LocalisedText verbatim={secondsLeft} typography="h1" color="primary_plum" aria-hidden />
    </View>
  )
}

const styles = StyleSheet.create({
  guide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: vrem(6) },
  ring: {
    width: SIZE,
    height: SIZE,
    marginBottom: vrem(26),
    borderWidth: 1.5,
    borderRadius: SIZE / 2,
    borderColor: appColors.primary_purpleOpaque,
  },
})
