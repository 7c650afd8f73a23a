import Play from 'lucide-react-native/icons/play'
import { StyleSheet, View } from 'react-native'

import { CircularProgress } from '@/ui/cards/CircularProgress'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { Cover } from '../../articles/components/Cover'
import type { CoursePreview } from '../types'

const percentageOf = ({ progress, amountOfSteps }: CoursePreview) =>
  amountOfSteps ? Math.min(100, (progress / amountOfSteps) * 100) : 0

export const CourseThumbnail = ({ course }: { course: CoursePreview }) => (
  <View aria-hidden style={styles.frame}>
    <Cover address={course.thumbnailUrl} style={StyleSheet.absoluteFill} />
    <View style={styles.disc}>
      <CircularProgress
        percentage={percentageOf(course)}
        size={44}
        strokeColor="primary_white"
        strokeWidth={2}
      />
      <View style={styles.play}>
        <Play color={appColors.primary_white} fill={appColors.primary_white} size={18} />
      </View>
    </View>
  </View>
)

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  frame: { ...centred, width: rem(110), minHeight: rem(110) },
  disc: {
    ...centred,
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: `${appColors.primary_purple}B3`,
  },
  play: { position: 'absolute' },
})
