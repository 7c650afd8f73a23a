import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { BreathingCard } from '../breathingCards'
import { BreathingCards } from './BreathingCards'

const upperCamelCase = (key: string) =>
  key.replace(/(?:^|\.)(\w)/g, (_, letter: string) => letter.toUpperCase())

export function BreathingCardsContainer() {
  const trackEvent = useTrackEvent()

  function start(item: BreathingCard) {
    const eventName = `opened${upperCamelCase(item.description)}BreathingModal`
    trackEvent(eventName, { item })
    globalNavigate(Route.Breathing, item)
  }

  return <BreathingCards onItemPress={start} />
}
