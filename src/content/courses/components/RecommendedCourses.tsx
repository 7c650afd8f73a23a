import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { ChevronLink } from '@/ui/buttons/ChevronLink'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CARD_PADDING, cardFrame } from '@/ui/cards/cardFrame'
import { Carousel, carouselItemWidth } from '@/ui/cards/Carousel'
import { BlockTitle } from '@/ui/text/BlockTitle'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import type { CoursePreview } from '../types'
import { CourseCard } from './CourseCard'

const texts = 'app.courses.recommendedCourses'

type Props = {
  recommendedCourses: CoursePreview[]
  onItemPress: (course: CoursePreview) => void
  onSeeAllPress: () => void
}

export const RecommendedCourses = ({ recommendedCourses, onItemPress, onSeeAllPress }: Props) => (
  <View testID="recommendedCourses">
    <View style={styles.header}>
      <BlockTitle containerStyle={styles.title} label={`${texts}.title`} />
      <ChevronLink
        accessibilityLabel={`${I18n.t(`${texts}.seeAll`)}: ${I18n.t(`${texts}.title`)}`}
        direction="forward"
        onPress={onSeeAllPress}
        title={`${texts}.seeAll`}
      />
    </View>
    <Carousel>
      {recommendedCourses.map((course, index) => (
        <CourseCard
          key={course.id}
          card={course}
          externalStyles={styles.item}
          onPress={onItemPress}
          testID={`recommendedCourse-${index}`}
        />
      ))}
      <View style={[cardFrame.card, styles.item, styles.seeAll]}>
        <LocalisedText
          translationKey={`${texts}.seeAllDescription`}
          typography="smallDescription"
          style={cardFrame.text}
          testID="recommendedCourse"
        />
        <PrimaryButton
          externalStyles={styles.button}
          onPress={onSeeAllPress}
          title={`${texts}.seeAll`}
        />
      </View>
    </Carousel>
  </View>
)

const styles = StyleSheet.create({
  // The link is higher than its words, for the finger's sake.
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -rem(10),
    paddingRight: sideDashboardPadding,
  },
  title: { flex: 1, width: 'auto', marginBottom: 0, paddingRight: 0 },
  item: { width: carouselItemWidth, minHeight: rem(110) },
  seeAll: { flexDirection: 'row', alignItems: 'center', gap: rem(12), padding: CARD_PADDING },
  button: { width: 'auto', minWidth: 0, marginTop: 0, marginBottom: 0, paddingHorizontal: rem(18) },
})
