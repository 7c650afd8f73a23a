import { FootprintsPicture } from '@/ui/pictures/FootprintsPicture'
import { PatternsPicture } from '@/ui/pictures/PatternsPicture'
import { AdviceCard } from '../../../log/components/AdviceCard'
import type { Advice } from '../../../log/components/AdviceCard'

const texts = 'app.logs.activitiesLogsList.advice'

const logActivitiesAdvice: Advice[] = [
  { title: `${texts}.first.title`, text: `${texts}.first.text`, Picture: FootprintsPicture },
  { title: `${texts}.second.title`, text: `${texts}.second.text`, Picture: PatternsPicture },
]

export const ActivitiesAdvice = () => (
  <AdviceCard cards={logActivitiesAdvice} heading={`${texts}.title`} />
)
