import { ScrollView, StyleSheet, View } from 'react-native'

import { LinearGradient } from '@/platform/gradient'
import { ScrollControls } from '@/ui/scroll/ScrollControls'
import { bottomGradientColors, topGradientColors } from '@/ui/theme/gradientColors'
import { rem, vrem } from '@/ui/theme/units'
import { ConsentForm } from './ConsentForm'
import type { ConsentFormProps } from './ConsentForm'

type Props = ConsentFormProps & {
  /** It fills a card, whose buttons show that there is more to read. */
  isModal?: boolean
}

export const ScrollConsentMessage = ({ isModal, ...form }: Props) =>
  isModal ? (
    <View style={styles.card}>
      <ScrollControls customStylesContent={styles.content} scrollTestID="ConsentScrollView">
        <ConsentForm {...form} />
      </ScrollControls>
      <LinearGradient colors={topGradientColors} style={[styles.fade, styles.top]} />
      <LinearGradient colors={bottomGradientColors} style={[styles.fade, styles.bottom]} />
    </View>
  ) : (
    <ScrollView contentContainerStyle={styles.content} testID="ConsentScrollView">
      <ConsentForm {...form} />
    </ScrollView>
  )

const styles = StyleSheet.create({
  card: { flex: 1 },
  content: { paddingVertical: vrem(30), paddingHorizontal: rem(30) },
  fade: { position: 'absolute', right: 0, left: 0, height: rem(10), pointerEvents: 'none' },
  top: { top: -1 },
  bottom: { bottom: -1 },
})
