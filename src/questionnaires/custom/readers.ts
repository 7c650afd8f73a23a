import {
  boolean,
  date,
  listOf,
  number,
  or,
  orEmpty,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type {
  CustomQuestionnaireAnswer,
  CustomQuestionnaireAnswerOption,
  CustomQuestionnaireEvent,
  CustomQuestionnaireQuestion,
  CustomQuestionnaireRangeBound,
  CustomQuestionnaireSpec,
  CustomQuestionType,
} from './types'

type QuestionData = NonNullable<CustomQuestionnaireQuestion['data']>

const anOption = record<CustomQuestionnaireAnswerOption>(
  { label: orEmpty(text), value: text },
  { nextQuestion: number },
)

const aBound = record<CustomQuestionnaireRangeBound>({ label: orEmpty(text), value: number })

const questionData = record<QuestionData>(
  {},
  {
    answers: listOf(anOption),
    minimum: aBound,
    maximum: aBound,
    text: listOf(text),
    imageUrl: text,
  },
)

export const aQuestion = record<CustomQuestionnaireQuestion>(
  {
    id: word,
    index: or(number, 0),
    type: orEmpty<CustomQuestionType>(text),
    title: orEmpty(text),
    required: or(boolean, false),
  },
  { subtitle: text, data: questionData },
)

export const aSpec = record<CustomQuestionnaireSpec>({
  id: orEmpty(text),
  title: orEmpty(text),
  introductionText: orEmpty(text),
  completionText: orEmpty(text),
  imageUrl: orEmpty(text),
  questions: listOf(aQuestion),
})

export const aCustomAnswer = record<CustomQuestionnaireAnswer>({
  id: word,
  questionId: word,
  answer: or(text, null),
})

export const aCustomEvent = record<CustomQuestionnaireEvent>({
  questionnaireUserEventId: word,
  questionnaireTypeId: word,
  answers: or(listOf(aCustomAnswer), []),
  percentComplete: or(number, 0),
  date: orEmpty(date),
  day: or(number, 0),
  responseWindow: or(number, 0),
  status: orEmpty(text),
  description: orEmpty(text),
  questionnaireType: orEmpty(text),
  projectName: orEmpty(text),
  projectUuid: orEmpty(text),
  projectDescription: or(text, null),
  projectImageUrl: orEmpty(text),
  dateConsentRevoked: or(date, null),
})
