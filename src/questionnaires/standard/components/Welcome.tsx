import { StyleSheet, View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { PageAction } from '../../components/PageAction'
import type { StepProps, WelcomeTexts } from '../types'
import { StepPage } from './StepPage'
import { WelcomeLogo } from './WelcomeLogo'

type Props = Pick<StepProps, 'onNextPress'> & WelcomeTexts

export const Welcome = ({ logo, title, instructions, notice, onNextPress }: Props) => (
  <StepPage footer={<PageAction title="app.general.start" onPress={onNextPress} />} isCentred>
    <View style={styles.texts}>
      {logo && <WelcomeLogo logo={logo} />}
      <LocalisedText translationKey={title} typography="h1" textAlign="center" role="heading" />
      {instructions.map((key) => (
        <LocalisedText key={key} translationKey={key} typography="description" textAlign="center" />
      ))}
      <LocalisedText
        translationKey={notice}
        typography="extraSmallDescription"
        textAlign="center"
      />
    </View>
  </StepPage>
)

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: Spacing.l },
})
