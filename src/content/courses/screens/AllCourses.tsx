import { ScrollView, StyleSheet } from 'react-native'

import { LoadFailure } from '@/ui/screen/LoadFailure'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { sideDashboardPadding, VerticalSpacing } from '@/ui/theme/spacing'
import { SwipeableCard } from '../components/SwipeableCard'
import type { CoursePresses } from '../components/SwipeableCard'
import type { CoursePreview } from '../types'

type Props = CoursePresses & {
  allCourses: CoursePreview[]
  hasFailed: boolean
  onRetry: () => void
}

export const AllCourses = ({ allCourses, hasFailed, onRetry, ...presses }: Props) => (
  <ScrollView
    contentContainerStyle={styles.list}
    showsVerticalScrollIndicator={false}
    style={styles.screen}
    testID="allCoursesList"
  >
    <LocalisedText translationKey="app.courses.allCourses.title" typography="smallDescription" />
    {hasFailed && allCourses.length === 0 && <LoadFailure onRetry={onRetry} />}
    {allCourses.map((course) => (
      <SwipeableCard key={course.id} item={course} {...presses} />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: appColors.background_purple_3 },
  list: { gap: VerticalSpacing.m, padding: sideDashboardPadding },
})
