import type { CustomQuestionnaireEvent, CustomQuestionnaireSpec } from './types'

export const emptySpec: CustomQuestionnaireSpec = {
  id: '',
  title: '',
  introductionText: '',
  completionText: '',
  imageUrl: '',
  questions: [],
}

export const emptyEvent: CustomQuestionnaireEvent = {
  questionnaireUserEventId: '',
  questionnaireTypeId: '',
  answers: [],
  percentComplete: 0,
  date: '',
  day: 0,
  responseWindow: 0,
  status: '',
  description: '',
  questionnaireType: '',
  projectName: '',
  projectUuid: '',
  projectDescription: null,
  projectImageUrl: '',
  dateConsentRevoked: null,
}
