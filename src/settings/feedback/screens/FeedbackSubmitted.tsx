import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { SatisfactionFace } from '@/ui/pictures/SatisfactionFace'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

type Props = { name: string; onGoHome: () => void }

export const FeedbackSubmitted = ({ name, onGoHome }: Props) => (
  <SettingsPage>
    <View style={styles.thanks}>
      <SatisfactionFace grade={5} isChosen size={rem(80)} />
      <LocalisedText
        translationKey="app.feedback.thanksTitle"
        options={{ name }}
        typography="h1"
        role="heading"
        textAlign="center"
      />
      <LocalisedText
        translationKey="app.feedback.thanksText"
        typography="description"
        textAlign="center"
      />
    </View>
    <PrimaryButton onPress={onGoHome} title="app.feedback.home" />
  </SettingsPage>
)

const styles = StyleSheet.create({
  thanks: { alignItems: 'center', gap: VerticalSpacing.l, marginTop: VerticalSpacing.xxxl },
})
