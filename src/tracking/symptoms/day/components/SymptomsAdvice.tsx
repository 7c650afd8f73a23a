import { ChecklistPicture } from '@/ui/pictures/ChecklistPicture'
import { CommunicationPicture } from '@/ui/pictures/CommunicationPicture'
import { PatternsPicture } from '@/ui/pictures/PatternsPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { AdviceCard } from '../../../log/components/AdviceCard'
import type { Advice } from '../../../log/components/AdviceCard'

const texts = 'app.logs.symptomsLogsList.advice'

const logSymptomsAdvice: Advice[] = [
  { title: `${texts}.first.title`, text: `${texts}.first.text`, Picture: PatternsPicture },
  { title: `${texts}.second.title`, text: `${texts}.second.text`, Picture: CommunicationPicture },
  { title: `${texts}.third.title`, text: `${texts}.third.text_html`, Picture: ChecklistPicture },
  { title: `${texts}.fourth.title`, text: `${texts}.fourth.text`, Picture: ChecklistPicture },
  { title: `${texts}.fifth.title`, text: `${texts}.fifth.text`, Picture: ChecklistPicture },
]

export const SymptomsAdvice = () => (
  <AdviceCard cards={logSymptomsAdvice} heading={`${texts}.title`}>
    <LocalisedText
      translationKey="app.logs.symptomsLogsList.disclaimer"
      color="primary_plum"
      marginTop={Spacing.xxl}
      textAlign="center"
      typography="smallDescription"
    />
  </AdviceCard>
)
