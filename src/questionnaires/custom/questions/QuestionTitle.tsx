import type { TranslationKey } from '@/i18n/types'
import { LocalisedText } from '@/ui/text/LocalisedText'

type Props = { title: string; instruction?: TranslationKey }

export const QuestionTitle = ({ title, instruction }: Props) => (
  <>
    <LocalisedText
      verbatim={title}
      typography="h2"
      textAlign="center"
      role="heading"
      testID="QuestionTitle"
    />
    {instruction && (
      <LocalisedText
        translationKey={instruction}
        typography="smallDescription"
        textAlign="center"
        testID="QuestionSubTitle"
      />
    )}
  </>
)
