import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { StyleSheet, TouchableOpacity, View } from 'react-native'

import type { PermissionState } from '@/core/permissions/types'
import { WearablePicture } from '@/ui/pictures/WearablePicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { formatSteps } from '../../../log/steps'

export type StepsCardProps = {
  steps: number
  /** Where they come from, as a finished text. */
  title: string
  phoneAccess: PermissionState
  onPress: () => void
}

export function StepsCard({ steps, title, phoneAccess, onPress }: StepsCardProps) {
  const isConnected = phoneAccess === 'GRANTED'
  const isUndecided = !isConnected && phoneAccess !== 'DECLINED'
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.card, isConnected && styles.connected]}
    >
      <WearablePicture isConnected={isConnected} size={rem(52)} />
      <View style={styles.texts}>
        <LocalisedText
          translationKey="app.logs.activitiesLogsList.steps"
          options={{ count: steps, formattedCount: formatSteps(steps) }}
          typography="h2"
        />
        <LocalisedText verbatim={title} typography="smallDescription" />
      </View>
      {isUndecided && <ChevronRight color={appColors.primary_blue} size={rem(23)} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    marginHorizontal: Spacing.xl,
    marginBottom: Spacing.xl,
    padding: Spacing.m,
    backgroundColor: appColors.background_plum_1,
    borderColor: appColors.border_gray_3,
    borderRadius: rem(16),
    borderWidth: 1,
  },
  connected: { backgroundColor: appColors.background_white },
  texts: { flex: 1 },
})
