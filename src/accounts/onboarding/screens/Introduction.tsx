import { StyleSheet } from 'react-native'

import { TextLink } from '@/ui/buttons/TextLink'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { vrem } from '@/ui/theme/units'
import { Carousel } from '../components/Carousel'

type Props = {
  onStep: (step: number, isStepBack: boolean) => void
  onFinish: () => void
}

/** What the app does, in three pages to turn or to skip. */
export const Introduction = ({ onStep, onFinish }: Props) => (
  <ScreenContainer
    backgroundColor="background_plum_1"
    containerStyles={styles.content}
    testID="onboardingScreen"
  >
    <LocalisedText
      translationKey="app.onboarding.pages.header"
      typography="headerTitleStyle"
      role="heading"
    />
    <Carousel onFinish={onFinish} onStep={onStep} />
    <TextLink
      onPress={onFinish}
      role="button"
      testID="skipOnboardingButton"
      title="app.onboarding.pages.skip"
    />
  </ScreenContainer>
)

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', paddingHorizontal: 0, paddingVertical: vrem(16) },
})
