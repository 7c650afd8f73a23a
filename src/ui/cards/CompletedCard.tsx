import type { LucideIcon } from 'lucide-react-native'

import { LocalisedText } from '../text/LocalisedText'
import { CardBadge } from './CardBadge'
import { cardFrame } from './cardFrame'
import { DoneMark } from './DoneMark'
import { PressableCard } from './PressableCard'

type Props = { Icon: LucideIcon; title: string; onPress: () => void; testID?: string }

/** Stands in the place of an accordion in which everything is done. */
export const CompletedCard = ({ Icon, title, onPress, testID }: Props) => (
  <PressableCard onPress={onPress} style={[cardFrame.row, cardFrame.done]} testID={testID}>
    <CardBadge Icon={Icon} tint="background_white" />
    <LocalisedText verbatim={title} typography="description" style={cardFrame.text} />
    <DoneMark testID="ConfirmIcon" />
  </PressableCard>
)
