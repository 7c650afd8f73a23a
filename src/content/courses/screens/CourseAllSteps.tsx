import CirclePlay from 'lucide-react-native/icons/circle-play'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'

import { LoadFailure } from '@/ui/screen/LoadFailure'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import type { ContentPage } from '../../pages/types'

type Props = {
  allSteps: ContentPage[]
  hasFailed: boolean
  onRetry: () => void
  onItemPress: (row: { item: ContentPage; index: number }) => void
}

export const CourseAllSteps = ({ allSteps, hasFailed, onRetry, onItemPress }: Props) => (
  <ScrollView
    contentContainerStyle={styles.list}
    nestedScrollEnabled
    showsVerticalScrollIndicator={false}
    style={styles.screen}
    testID="courseStepsList"
  >
    {hasFailed && <LoadFailure onRetry={onRetry} />}
    {allSteps.map((item, index) => (
      <TouchableOpacity
        key={item.slug ?? index}
        accessibilityRole="button"
        onPress={() => onItemPress({ item, index })}
        style={styles.row}
      >
        <CirclePlay color={appColors.primary_purple} size={rem(36)} strokeWidth={1.5} />
        <View style={styles.texts}>
          <LocalisedText verbatim={item.header} typography="descriptionSemiBold" />
          <LocalisedText
            translationKey="app.courses.allSteps.repeat"
            typography="smallDescriptionItalic"
          />
        </View>
      </TouchableOpacity>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: appColors.background_purple_3 },
  list: { gap: VerticalSpacing.l, paddingHorizontal: rem(36), paddingVertical: vrem(40) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(20), minHeight: 44 },
  texts: { flex: 1 },
})
