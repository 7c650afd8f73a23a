import { StyleSheet, View } from 'react-native'

import type { PermissionState } from '@/core/permissions/types'
import { CardChevron } from '@/ui/cards/CardChevron'
import { cardFrame } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'
import { WearablePicture } from '@/ui/pictures/WearablePicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { formatSteps, UNKNOWN } from '../../../log/steps'

export type StepsCardProps = {
  /** Missing as long as they are unknown. */
  steps?: number
  /** Where they come from, as a finished text. */
  title: string
  phoneAccess: PermissionState
  onPress: () => void
}

export function StepsCard({ steps, title, phoneAccess, onPress }: StepsCardProps) {
  const isConnected = phoneAccess === 'GRANTED'
  const isUndecided = !isConnected && phoneAccess !== 'DECLINED'
  return (
    <PressableCard
      onPress={onPress}
      style={[cardFrame.row, styles.card, !isConnected && styles.unconnected]}
    >
      <WearablePicture isConnected={isConnected} size={rem(52)} />
      <View style={cardFrame.text}>
        {steps === undefined ? (
          <LocalisedText verbatim={UNKNOWN} typography="h2" />
        ) : (
          <LocalisedText
            translationKey="app.logs.activitiesLogsList.steps"
            options={{ count: steps, formattedCount: formatSteps(steps) }}
            typography="h2"
          />
        )}
        <LocalisedText verbatim={title} typography="smallDescription" />
      </View>
      {isUndecided && <CardChevron />}
    </PressableCard>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: Spacing.xl, marginBottom: Spacing.xl },
  unconnected: { backgroundColor: appColors.background_plum_1 },
})
