import ChartColumn from 'lucide-react-native/icons/chart-column'
import { View } from 'react-native'

import { CardBadge } from '@/ui/cards/CardBadge'
import { CardChevron } from '@/ui/cards/CardChevron'
import { cardFrame } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'

export const WeeklyEmailsCard = ({ onPress }: { onPress: () => void }) => (
  <PressableCard onPress={onPress} style={cardFrame.row}>
    <CardBadge Icon={ChartColumn} />
    <View style={cardFrame.text}>
      <LocalisedText
        translationKey="app.dashboard.weeklyStats.title"
        typography="descriptionSemiBold"
      />
      <LocalisedText
        translationKey="app.dashboard.weeklyStats.description"
        typography="smallDescription"
      />
    </View>
    <CardChevron />
  </PressableCard>
)
