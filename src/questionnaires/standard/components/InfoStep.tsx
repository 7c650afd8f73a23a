import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import type { StepProps } from '../types'
import { StepPage } from './StepPage'
import { StepsFooter } from './StepsFooter'
import { useBusyNext } from './useBusyNext'

type Props = Pick<StepProps, 'onNextPress' | 'onBackPress'> & { title: TranslationKey }

export const InfoStep = ({ title, onNextPress, onBackPress }: Props) => (
  <StepPage footer={<StepsFooter {...useBusyNext(onNextPress)} onBackPress={onBackPress} />}>
    <View style={styles.middle}>
      <LocalisedText translationKey={title} typography="h2" textAlign="center" role="heading" />
    </View>
  </StepPage>
)

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', alignSelf: 'center', maxWidth: rem(270) },
})
