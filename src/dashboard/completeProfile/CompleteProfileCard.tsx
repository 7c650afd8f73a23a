import UserPlus from 'lucide-react-native/icons/user-round-plus'
import { StyleSheet, View } from 'react-native'

import { CardBadge } from '@/ui/cards/CardBadge'
import { cardFrame } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'
import { BlockTitle } from '@/ui/text/BlockTitle'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { CardColumn } from '../home/components/CardColumn'

export const CompleteProfileCard = ({ onPress }: { onPress: () => void }) => (
  <View testID="completeProfileCard">
    <BlockTitle label="app.dashboard.completeProfileCard.title" />
    <CardColumn>
      <PressableCard onPress={onPress} style={[cardFrame.row, styles.dashed]}>
        <CardBadge Icon={UserPlus} />
        <LocalisedText
          translationKey="app.dashboard.completeProfileCard.description"
          typography="description"
          style={cardFrame.text}
        />
      </PressableCard>
    </CardColumn>
  </View>
)

const styles = StyleSheet.create({
  dashed: { borderStyle: 'dashed', borderColor: appColors.border_gray_1 },
})
