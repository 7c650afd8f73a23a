import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern'
import ScanFace from 'lucide-react-native/icons/scan-face'
import { StyleSheet, View } from 'react-native'

import type { BiometryType } from '@/platform/secureStore/types'
import { IconButton } from '@/ui/buttons/IconButton'
import { defaultInputHeight, defaultTopMargin, inputNameHeight } from '@/ui/inputs/inputSizes'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

export type BiometricsAuthButtonProps = { type: BiometryType; name: string; onPress: () => void }

/** Stands beside a password field, for those who would rather show their finger or face. */
export function BiometricsAuthButton({ type, name, onPress }: BiometricsAuthButtonProps) {
  const Picture = type === 'FACE' ? ScanFace : Fingerprint
  return (
    <View style={styles.row}>
      <LocalisedText
        translationKey="app.common.biometryButton.separator"
        typography="smallDescription"
      />
      <IconButton
        Icon={Picture}
        label={name}
        color="primary_purple"
        onPress={onPress}
        size={rem(32)}
        strokeWidth={1.5}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    height: defaultInputHeight,
    marginLeft: Spacing.s,
    marginTop: defaultTopMargin + inputNameHeight + 4,
  },
})
