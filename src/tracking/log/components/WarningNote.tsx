import type { TranslationKey } from '@/i18n/types'
import { Markdown } from '@/ui/markdown/Markdown'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { WarningMessage } from '../types'

type Props = { warning: WarningMessage; ownText: TranslationKey }

/** What a project has to say about a dangerous value, or else the app. */
export const WarningNote = ({ warning, ownText }: Props) =>
  warning.default ? (
    <LocalisedText translationKey={ownText} typography="description" />
  ) : (
    <Markdown markdownBody={`__Note from ${warning.projectName}:__\n\n ${warning.message}`} />
  )
