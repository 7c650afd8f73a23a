import { StyleSheet, View } from 'react-native'

import { Face } from '@/ui/pictures/Face'
import { appColors } from '@/ui/theme/colors'
import { symptomGrade } from '@/ui/theme/gradeColors'
import type { MOODS } from '../moods'

type Props = { mood?: (typeof MOODS)[number]; size: number; isChosen?: boolean }

/** A ring with the face of a feeling on waking; empty without one. */
export const MoodFace = ({ mood, size, isChosen = false }: Props) => (
  <View
    style={[
      styles.ring,
      { width: size, height: size },
      mood && isChosen && { backgroundColor: symptomGrade[mood.grade], borderWidth: 3 },
    ]}
  >
    {mood && <Face mood={mood.face} size={0.7 * size} />}
  </View>
)

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: appColors.primary_blue,
    borderRadius: '50%',
    borderWidth: 1.5,
  },
})
