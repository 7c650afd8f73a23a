import type { CalendarDate } from '@/core/time/dates'
import { formatDayOfYear } from '@/core/time/formats'
import { useLocale } from '@/i18n/useLocale'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import type { DayKind } from '../dayKind'

type Props = { day: CalendarDate; dayKind: DayKind }

/** Says so when the list is not today's. */
export function DayHeading({ day, dayKind }: Props) {
  useLocale()
  if (dayKind === 'today') return null
  return (
    <LocalisedText
      translationKey={`app.mycare.schedule.header.${dayKind === 'past' ? 'previous' : 'upcoming'}`}
      options={{ date: formatDayOfYear(day) }}
      typography="smallDescriptionSemiBold"
      role="heading"
      marginBottom={Spacing.m}
      textAlign="center"
    />
  )
}
