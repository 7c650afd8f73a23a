import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import ArrowRight from 'lucide-react-native/icons/arrow-right'
import { Pressable, StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'

const kinds = {
  back: { Icon: ArrowLeft, name: 'app.general.previous' },
  next: { Icon: ArrowRight, name: 'app.general.next' },
} as const

type Props = { kind: keyof typeof kinds; onPress: () => void; testID?: string }

/** Turns the pages of the carousel. */
export function ArrowButton({ kind, onPress, testID }: Props) {
  const { Icon, name } = kinds[kind]
  return (
    <Pressable
      accessibilityLabel={I18n.t(name)}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.area}
      testID={testID}
    >
      <View style={styles.circle}>
        <Icon color={appColors.primary_white} size={rem(17)} />
      </View>
    </Pressable>
  )
}

export const ARROW_AREA = 44

const styles = StyleSheet.create({
  area: { width: ARROW_AREA, height: ARROW_AREA, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.primary_purple,
    borderRadius: 16,
  },
})
