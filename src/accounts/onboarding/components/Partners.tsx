import { Image, StyleSheet, View } from 'react-native'
import type { ImageSourcePropType } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'

export type Partner = { name: string; logo: ImageSourcePropType }

/** Who stands behind the app's information. */
export const Partners = ({ partners }: { partners: Partner[] }) => (
  <View style={styles.block}>
    <LocalisedText translationKey="app.onboarding.infoProvided" />
    <View style={styles.logos}>
      {partners.map(({ name, logo }) => (
        <Image key={name} alt={name} resizeMode="contain" source={logo} style={styles.logo} />
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(12) },
  logos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: rem(16) },
  logo: { width: rem(96), height: rem(48) },
})
