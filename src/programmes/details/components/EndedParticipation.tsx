import { CardColumn } from '@/dashboard/home/components/CardColumn'
import type { TranslationKey } from '@/i18n/types'
import { writeToSupport } from '@/platform/mail'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { MailText } from './MailText'

type Props = { text: TranslationKey; name?: string }

export const EndedParticipation = ({ text, name = '' }: Props) => (
  <CardColumn>
    <LocalisedText translationKey={text} options={{ project: name }} typography="description" />
    <MailText text="app.programmes.single.furtherQuestions_html" write={writeToSupport} />
  </CardColumn>
)
