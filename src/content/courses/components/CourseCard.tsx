import Hourglass from 'lucide-react-native/icons/hourglass'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { CARD_PADDING } from '@/ui/cards/cardFrame'
import { DoneMark } from '@/ui/cards/DoneMark'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { nameOf } from '../names'
import { isEnrolled, isFinished } from '../progress'
import type { CoursePreview } from '../types'
import { CourseThumbnail } from './CourseThumbnail'

const BADGE_SIZE = rem(24)

type Props = {
  card: CoursePreview
  onPress: (card: CoursePreview) => void
  externalStyles?: StyleProp<ViewStyle>
  testID?: string
}

function statusOf(course: CoursePreview) {
  if (!isEnrolled(course)) return 'notStarted'
  return isFinished(course) ? 'completed' : 'inProgress'
}

const StepBar = ({ course }: { course: CoursePreview }) => (
  <View style={styles.bar}>
    {Array.from({ length: course.amountOfSteps }, (_, step) => (
      <View key={step} style={[styles.segment, step < course.progress && styles.completed]} />
    ))}
  </View>
)

const InProgressMark = () => (
  <View aria-hidden style={styles.inProgress}>
    <Hourglass color={appColors.primary_purple} size={rem(14)} />
  </View>
)

export function CourseCard({ card, onPress, externalStyles, testID }: Props) {
  const status = statusOf(card)
  return (
    <PressableCard
      onPress={() => onPress(card)}
      style={[styles.card, externalStyles]}
      testID={testID}
    >
      <CourseThumbnail course={card} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <LocalisedText
            verbatim={`${nameOf(card)}\u00A0>>`}
            typography="smallDescriptionSemiBold"
            style={styles.title}
          />
          {status === 'completed' && <DoneMark size={BADGE_SIZE} />}
          {status === 'inProgress' && <InProgressMark />}
        </View>
        <StepBar course={card} />
        <LocalisedText
          translationKey={`app.courses.courseCard.${status}`}
          options={{ count: card.amountOfSteps, progress: card.progress }}
          typography="extraSmallDescription"
        />
      </View>
    </PressableCard>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  texts: { flex: 1, gap: rem(8), padding: CARD_PADDING },
  heading: { flexGrow: 1, flexDirection: 'row', gap: rem(8) },
  title: { flex: 1 },
  inProgress: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: appColors.background_plum_1,
  },
  bar: { flexDirection: 'row', gap: rem(3) },
  segment: {
    flex: 1,
    height: rem(5),
    borderRadius: rem(3),
    backgroundColor: appColors.background_purple_1,
  },
  completed: { backgroundColor: appColors.primary_plum },
})
