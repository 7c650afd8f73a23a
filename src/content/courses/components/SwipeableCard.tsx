import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable'

import { I18n } from '@/i18n/I18n'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { CARD_RADIUS } from '@/ui/cards/cardFrame'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { nameOf } from '../names'
import { isEnrolled } from '../progress'
import type { CoursePreview } from '../types'
import { CourseCard } from './CourseCard'

export type CoursePresses = {
  onItemPress: (course: CoursePreview) => void
  onStopCoursePress: (courseId: string) => void
}

const StopAction = ({ course, onPress }: { course: CoursePreview; onPress: () => void }) => (
  <CloseButton
    label={I18n.t('app.common.accessibility.stopCourse', { name: nameOf(course) })}
    color="primary_white"
    onPress={onPress}
    style={styles.stop}
  />
)

/** A course that is under way or finished slides to the left, off the button that stops it. */
export function SwipeableCard({
  item,
  onItemPress,
  onStopCoursePress,
}: CoursePresses & { item: CoursePreview }) {
  const [isSlid, setIsSlid] = useState(false)
  // The end of a swipe must not pass for a press.
  const card = <CourseCard card={item} onPress={() => !isSlid && onItemPress(item)} />
  if (!isEnrolled(item)) return card
  return (
    <Swipeable
      containerStyle={styles.row}
      friction={1.5}
      onSwipeableOpenStartDrag={() => setIsSlid(true)}
      onSwipeableWillClose={() => setIsSlid(false)}
      overshootLeft={false}
      overshootRight={false}
      renderRightActions={(_progress, _translation, { close }) => (
        <>
          <View style={styles.backdrop} />
          <StopAction
            course={item}
            onPress={() => {
              close()
              onStopCoursePress(item.id)
            }}
          />
        </>
      )}
    >
      <View style={styles.beneathCard}>{card}</View>
    </Swipeable>
  )
}

const styles = StyleSheet.create({
  row: { borderRadius: CARD_RADIUS },
  // Lies among the actions, which are hidden while the card rests: red would show at its corners.
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: appColors.accent_redAlert },
  // A pressed card turns translucent, and the red would show through.
  beneathCard: {
    borderRadius: CARD_RADIUS,
    backgroundColor: appColors.background_white,
  },
  stop: { width: rem(62) },
})
