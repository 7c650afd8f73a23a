import { isAnyOf } from '@reduxjs/toolkit'
import { constant, constantFrom } from 'fast-check'
import type { Arbitrary } from 'fast-check'

import { Route } from '@/core/navigation/routes'
import { openQuestionnaire } from '@/questionnaires/actions'
import { leftQuestion } from '@/questionnaires/custom/actions'
import { toAnswerText } from '@/questionnaires/custom/formAnswer'
import { getQuestionIndexOnMount } from '@/questionnaires/custom/questionOrder'
import {
  getCustomQuestionnaireSpecRequest,
  patchCustomQuestionnaireAnswerRequest,
  submitCustomQuestionnaireAnswerRequest,
} from '@/questionnaires/custom/requests'
import {
  getCustomQuestionnaireEvent,
  getCustomQuestionnaireSpecQuestionsMap,
  getUnsentAnswers,
} from '@/questionnaires/custom/selectors'
import { isQuestionnaireItem } from '@/schedule/events/kinds'
import { getScheduleEvents } from '@/schedule/events/selectors'
import type { Patient } from '../patient'
import { mountQuestions } from '../questionnaireForm'
import type { Questions } from '../questionnaireForm'
import { deed } from './deed'

async function opens(patient: Patient) {
  const { phone } = patient
  const item = getScheduleEvents(phone.state)
    .filter(isQuestionnaireItem)
    .find(({ isCompleted }) => !isCompleted)
  if (!item) return
  const heard = await phone.does(openQuestionnaire({ item, from: Route.Dashboard }))
  if (!heard.some(getCustomQuestionnaireSpecRequest.succeeded.match)) return
  const { state } = phone
  const { answers } = getCustomQuestionnaireEvent(state)
  const questions = getCustomQuestionnaireSpecQuestionsMap(state)
  const first = getQuestionIndexOnMount(answers, questions, getUnsentAnswers(state))
  patient.questions = mountQuestions(phone.store, first)
  await phone.does()
}

const keyOf = ({ phone }: Patient, { currentQuestion }: Questions) =>
  `answer ${getCustomQuestionnaireEvent(phone.state).questionnaireUserEventId} ${currentQuestion.id}`

const onQuestion = <Given>(
  given: Arbitrary<Given>,
  happens: (patient: Patient, form: Questions, given: Given) => Promise<unknown>,
) =>
  deed(given, async (patient, value) => {
    if (!patient.questions) await opens(patient)
    const form = patient.questions?.shown
    if (form) await happens(patient, form, value)
  })

/** Once the last answer is saved, the backend must have each answer as it was last given. */
function handsIn(patient: Patient) {
  const lost = Object.entries(patient.answers).filter(
    ([key, answer]) => patient.records[key]?.answer !== answer,
  )
  patient.complain(lost.map(([key, answer]) => `${key} was "${answer}" when it was handed in`))
  patient.answers = {}
  patient.questions = undefined
}

const isSaved = isAnyOf(
  submitCustomQuestionnaireAnswerRequest.succeeded.match,
  patchCustomQuestionnaireAnswerRequest.succeeded.match,
)

const answers = (button: 'onNextPress' | 'onSavePress') =>
  onQuestion(constantFrom('yes', 'no', undefined), async (patient, form, typed) => {
    const { currentQuestion, numberOfQuestions, questionAnswer } = form
    const key = keyOf(patient, form)
    const answer = typed ?? patient.answers[key] ?? toAnswerText(questionAnswer)
    if (answer === null) return
    if (typed) await patient.phone.does(() => form.setQuestionAnswer({ value: typed }))
    patient.answers[key] = answer
    const press = () => patient.questions?.shown?.[button]()
    const isLast = currentQuestion.index === numberOfQuestions
    // The last answer stays on the phone until "Next".
    if (isLast && button === 'onSavePress') await patient.phone.does(press)
    else {
      const success = button === 'onNextPress' ? leftQuestion : { match: isSaved }
      const isDone = await patient.saves([{ key, says: { answer } }], success, press)
      if (isDone && isLast) handsIn(patient)
    }
    if (button === 'onSavePress') patient.questions = undefined
  })

/** Takes back the answer to the question that is left. */
async function goesBack(patient: Patient, form: Questions) {
  if (form.currentQuestionIndex === 0) return
  const key = keyOf(patient, form)
  if (await patient.saves([{ key }], leftQuestion, form.onBackPress)) delete patient.answers[key]
}

export const questionnaires = {
  answersQuestion: answers('onNextPress'),
  answersLater: answers('onSavePress'),
  goesBack: onQuestion(constant(undefined), goesBack),
}
