import { programmes } from '@backend/programmes/programmes'

/** What the patient writes for herself and her care team. */
export const ownWords = {
  doctor: 'Dr Anand',
  reasonToSkip: 'Could keep nothing down',
  symptomNote: 'Worse on the stairs',
  feverNote: 'Shivery since the clinic',
  question: 'May I fly on Sunday?',
}

/** What the patient enters in the course of the week. */
export const story = {
  programme: programmes.steadySteps,
  medicine: 'Capecitabine',
  ...ownWords,
  article: 'A warming carrot soup',
}
