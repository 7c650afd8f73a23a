import { useLearnAboutTheApp } from '../useLearnAboutTheApp'
import { LearnAboutTheAppCard } from './LearnAboutTheAppCard'

export function LearnAboutTheAppCardContainer() {
  const learnAboutTheApp = useLearnAboutTheApp()
  return <LearnAboutTheAppCard onLearnPress={() => learnAboutTheApp()} />
}
