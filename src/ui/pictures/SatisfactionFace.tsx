/*
 * Turns a grade into a mood for Face and into the fill of the ring around it; an unchosen face
 * keeps the ring but has no fill.
 */
import { View } from 'react-native'

import { appColors } from '../theme/colors'
import { satisfactionGrade } from '../theme/gradeColors'
import { Face } from './Face'
import type { Mood } from './Face'

export type SatisfactionGrade = keyof typeof satisfactionGrade

/**
 * The two scales run in opposite directions: grade 1 shows mood 5, and grade 5 shows mood 1.
 */
const moods: Record<SatisfactionGrade, Mood> = { 1: 5, 2: 4, 3: 3, 4: 2, 5: 1 }
/**
 * A size of 40 gives a face of 28, leaving room inside the ring.
 */
const FACE_SHARE = 0.7

type Props = { grade: SatisfactionGrade; size: number; isChosen: boolean }

/** A face from sad to glad, in colour once it is chosen. */
export const SatisfactionFace = ({ grade, size, isChosen }: Props) => (
  <View
    style={{
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isChosen ? satisfactionGrade[grade] : undefined,
      borderColor: appColors.primary_blue,
      borderRadius: size / 2,
      borderWidth: 1.5,
    }}
  >
    <Face mood={moods[grade]} size={size * FACE_SHARE} />
  </View>
)
