import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern'
import ScanFace from 'lucide-react-native/icons/scan-face'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import type { BiometryType } from '@/platform/secureStore/types'
import { defaultInputHeight, defaultTopMargin, inputNameHeight } from '@/ui/inputs/inputSizes'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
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
      <TouchableOpacity
        accessibilityLabel={name}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.button}
      >
        <Picture color={appColors.primary_purple} size={rem(32)} strokeWidth={1.5} />
      </TouchableOpacity>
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
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
