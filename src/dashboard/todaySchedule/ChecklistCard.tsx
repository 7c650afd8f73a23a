import type { LucideIcon } from 'lucide-react-native'
import type { PropsWithChildren } from 'react'

import { I18n } from '@/i18n/I18n'
import type { TextOptions, TranslationKey } from '@/i18n/types'
import { useLocale } from '@/i18n/useLocale'
import { AccordionCard } from '@/ui/cards/AccordionCard'
import type { BadgeDetails } from '@/ui/cards/CardBadge'
import { CompletedCard } from '@/ui/cards/CompletedCard'

type Props = PropsWithChildren<{
  Icon: LucideIcon
  /** Of the icon, while some remain. */
  badge?: BadgeDetails
  title: TranslationKey
  titleCompleted: TranslationKey
  /** The values of both titles. */
  options: TextOptions & { count: number; remaining: number }
  onCompletedPress: () => void
  testID: string
}>

/** Today's items of one kind: a list to open while some remain, and a single line after that. */
export function ChecklistCard({
  Icon,
  badge,
  title,
  titleCompleted,
  options,
  onCompletedPress,
  testID,
  children,
}: Props) {
  useLocale()
  return options.remaining === 0 ? (
    <CompletedCard
      Icon={Icon}
      title={I18n.t(titleCompleted, options)}
      onPress={onCompletedPress}
      testID={`${testID}Completed`}
    />
  ) : (
    <AccordionCard Icon={Icon} badge={badge} title={I18n.t(title, options)} testID={testID}>
      {children}
    </AccordionCard>
  )
}
