import QuestionSpeechBubble from 'lucide-react-native/icons/message-circle-question-mark'

import { CardBadge } from '@/ui/cards/CardBadge'
import { CardChevron } from '@/ui/cards/CardChevron'
import { cardFrame } from '@/ui/cards/cardFrame'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'

export const LearnAboutTheAppCard = ({ onLearnPress }: { onLearnPress: () => void }) => (
  <PressableCard onPress={onLearnPress} style={cardFrame.row}>
    <CardBadge Icon={QuestionSpeechBubble} />
    <LocalisedText
      translationKey="app.dashboard.learnAboutTheApp.description"
      typography="description"
      style={cardFrame.text}
    />
    <CardChevron />
  </PressableCard>
)
