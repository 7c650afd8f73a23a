import { ofUnknownType } from '../ofUnknownType'
import type { CustomQuestionnaireQuestion } from '../types'
import { DateQuestion } from './DateQuestion'
import { FreeTextQuestion } from './FreeTextQuestion'
import { InfoText } from './InfoText'
import { MultiSelectQuestion } from './MultiSelectQuestion'
import { SingleAnswerQuestion } from './SingleAnswerQuestion'
import { SliderValueQuestion } from './SliderValueQuestion'
import type { QuestionProps } from './types'

type Props = Omit<QuestionProps, 'questionTitle'> & { question: CustomQuestionnaireQuestion }

/** A question by its type. One that this version of the app doesn't know shows nothing. */
export function Question({ question: { type, title, subtitle, data = {} }, ...form }: Props) {
  const { answers = [], text = [], minimum, maximum, imageUrl } = data
  const props = { ...form, questionTitle: title }

  switch (type) {
    case 'choice':
      return <SingleAnswerQuestion {...props} answers={answers} />
    case 'multipleStringChoice':
      return <MultiSelectQuestion {...props} answers={answers} />
    case 'date':
      return <DateQuestion {...props} />
    case 'freeText':
      return <FreeTextQuestion {...props} />
    case 'range':
      if (!minimum || !maximum) return null
      return (
        <SliderValueQuestion
          {...props}
          minimum={minimum}
          maximum={maximum}
          questionSubtitle={subtitle}
        />
      )
    case 'helpText':
      return (
        <InfoText
          questionTitle={title}
          questionSubTitle={subtitle}
          body={text}
          imageUrl={imageUrl}
        />
      )
    default:
      return ofUnknownType(type, null)
  }
}
