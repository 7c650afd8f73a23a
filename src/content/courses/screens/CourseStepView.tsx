import { StatusBar, StyleSheet, View } from 'react-native'

import { ChevronLink } from '@/ui/buttons/ChevronLink'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Markdown } from '@/ui/markdown/Markdown'
import { ScrollWithHint } from '@/ui/scroll/ScrollWithHint'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { sideDashboardPadding, VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { Cover } from '../../articles/components/Cover'
import type { CourseStep } from '../types'

const texts = 'app.courses.courseStep'

type Props = {
  step: CourseStep
  canGoForward: boolean
  onGoBack: () => void
  onGoForward: () => void
}

export function CourseStepView({ step, canGoForward, onGoBack, onGoForward }: Props) {
  const { currentStep, imageUrl, header, body } = step
  return (
    <ScrollWithHint nestedScrollEnabled style={styles.screen} testID="courseStep">
      <StatusBar barStyle="dark-content" />
      <Cover address={imageUrl} style={styles.picture} />
      <View style={styles.page}>
        <View style={styles.stepRow}>
          {currentStep > 0 && (
            <ChevronLink
              direction="back"
              onPress={onGoBack}
              title={currentStep === 1 ? `${texts}.introduction` : `${texts}.previousStep`}
            />
          )}
          {canGoForward && (
            <ChevronLink direction="forward" onPress={onGoForward} title={`${texts}.nextStep`} />
          )}
        </View>
        {!!header && <LocalisedText verbatim={header} role="heading" typography="h1" />}
        <Markdown markdownBody={body} />
        <PrimaryButton
          externalStyles={styles.button}
          onPress={onGoForward}
          title={currentStep === 0 ? `${texts}.start` : `${texts}.continue`}
        />
      </View>
    </ScrollWithHint>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: appColors.background_white },
  picture: { height: rem(220) },
  page: { gap: VerticalSpacing.s, padding: sideDashboardPadding, paddingTop: VerticalSpacing.s },
  stepRow: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -rem(5) },
  button: { alignSelf: 'center', width: '100%', maxWidth: rem(240) },
})
