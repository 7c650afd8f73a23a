/*
 * Describes the two custom questionnaires that emptyQuestionnaires gives to an account. One goes
 * through the types of question in a row, the other has a branch. An event refers to its spec by
 * id. Every account's list holds these same objects, so they mustn't be changed in place. An
 * answer to the last question counts as completion in percentOf, so each path through a
 * questionnaire has to lead there.
 */
import type {
  CustomQuestionnaireQuestion,
  CustomQuestionnaireSpec,
} from '@/questionnaires/custom/types'

/**
 * Numbers the questions from 1 by their place in the list. A nextQuestion refers to such a number:
 * in the hospital visits, "No" to question 1 has nextQuestion 4, which is 'call', and so passes
 * 'when' and 'why' by. Adding or moving a question shifts the numbers, and a nextQuestion has to
 * be changed by hand to match.
 */
const numbered = (questions: Omit<CustomQuestionnaireQuestion, 'index'>[]) =>
  questions.map((question, place) => ({ ...question, index: place + 1 }))

/**
 * The label serves as the value too, so a new wording also changes the value of the option.
 * Questions that need other values write their answers out, as 'appetite' does with 1 to 3 and
 * 'went' with 'yes' and 'no'.
 */
const options = (...labels: string[]) => labels.map((label) => ({ label, value: label }))

/** Every type of question, one after the other. */
export const weeklyCheckIn: CustomQuestionnaireSpec = {
  id: 'weekly-check-in',
  title: 'Weekly check-in',
  introductionText:
    'A few questions about **your week**. They help your care team to see how you are getting on.',
  completionText: 'Thank you. Your care team will read your answers.',
  imageUrl: '',
  questions: numbered([
    {
      id: 'about',
      type: 'helpText',
      title: 'Before you start',
      subtitle: 'There are no right or wrong answers',
      required: false,
      data: {
        text: ['Think of the **last seven days**.', 'You can stop at any time and go on later.'],
      },
    },
    {
      id: 'appetite',
      type: 'choice',
      title: 'How has your appetite been?',
      required: true,
      data: {
        answers: ['As usual', 'A little less', 'Much less'].map((label, place) => ({
          label,
          value: place + 1,
        })),
      },
    },
    {
      id: 'help',
      type: 'multipleStringChoice',
      title: 'What would you like help with?',
      required: false,
      data: { answers: options('Sleep', 'Eating', 'Pain', 'Getting about') },
    },
    {
      id: 'energy',
      type: 'range',
      title: 'How much energy have you had?',
      subtitle: 'On most days',
      required: true,
      data: { minimum: { label: 'None', value: 0 }, maximum: { label: 'Plenty', value: 10 } },
    },
    {
      id: 'visit',
      type: 'date',
      title: 'When did you last see a nurse?',
      required: false,
      data: {},
    },
    {
      id: 'more',
      type: 'freeText',
      title: 'Is there anything else to tell us?',
      required: false,
      data: {},
    },
  ]),
}

/** "No" passes two questions by. */
export const hospitalVisits: CustomQuestionnaireSpec = {
  id: 'hospital-visits',
  title: 'Hospital visits',
  introductionText: 'Tell us of any visit to hospital that was **not planned**.',
  completionText: 'Thank you for keeping us up to date.',
  imageUrl: '',
  questions: numbered([
    {
      id: 'went',
      type: 'choice',
      title: 'Did you have to go to hospital this month?',
      required: true,
      data: {
        answers: [
          { label: 'Yes', value: 'yes' },
          { label: 'No', value: 'no', nextQuestion: 4 },
        ],
      },
    },
    { id: 'when', type: 'date', title: 'On which day did you go?', required: true, data: {} },
    { id: 'why', type: 'freeText', title: 'What was the reason?', required: true, data: {} },
    {
      id: 'call',
      type: 'choice',
      title: 'Would you like a nurse to call you?',
      required: true,
      data: { answers: options('Yes, please', 'No, thank you') },
    },
  ]),
}
