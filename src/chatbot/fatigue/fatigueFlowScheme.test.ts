import { I18n } from '@/i18n/I18n'
import { chatBotReducer } from '../reducer'
import { choose, isChosen } from '../script/choose'
import { fatigueFlowScheme } from './fatigueFlowScheme'

const CARE_TEAM = 'Talking to my care team'
const MANAGING = 'Managing fatigue'
const CAUSES = 'Fatigue causes'
const NOT_TODAY = 'Not today, thank you'
const TOPICS_STEP = 5

/** A press is the label of an option of the latest step, or the step's position and the label. */
function converse(...presses: (string | [number, string])[]) {
  let state = chatBotReducer(undefined, { type: 'START' })
  let shownSteps = [0]
  const optionsOf = (number: number) => {
    const step = fatigueFlowScheme.steps[number]
    if (step === 'anythingElse') return []
    return step.arrange?.(step.options, state.fatigue) ?? step.options
  }
  const chat = () => ({ script: fatigueFlowScheme, shownSteps, answers: state.fatigue })
  for (const press of presses) {
    const [position, text] = typeof press === 'string' ? [shownSteps.length - 1, press] : press
    const step = shownSteps[position]
    const option = optionsOf(step).find(({ label }) => I18n.t(label) === text)!
    const outcome = choose(option, position, chat())
    shownSteps = outcome.shownSteps
    state = outcome.actions.reduce(chatBotReducer, state)
  }
  const chosenIn = (step: number, position: number) =>
    optionsOf(step).filter((option) => isChosen(option, position, chat()))
  return {
    shownSteps,
    chosen: shownSteps.flatMap(chosenIn).map(({ label }) => I18n.t(label)),
    topics: optionsOf(TOPICS_STEP).map(({ label }) => I18n.t(label)),
  }
}

test.each([
  [['No'], [CARE_TEAM, MANAGING, CAUSES, NOT_TODAY]],
  [
    ['Yes', 'No'],
    [NOT_TODAY, CARE_TEAM, MANAGING, CAUSES],
  ],
  [
    ['Yes', 'Yes', 'No'],
    [NOT_TODAY, MANAGING, CAUSES, CARE_TEAM],
  ],
  [
    ['Yes', 'Yes', 'Yes', 'No'],
    [NOT_TODAY, CAUSES, CARE_TEAM, MANAGING],
  ],
  [
    ['Yes', 'Yes', 'Yes', 'Yes', 'Ok, thank you'],
    [NOT_TODAY, CARE_TEAM, MANAGING, CAUSES],
  ],
])('after %j the topics stand in the order %j', (replies, topics) => {
  const conversation = converse(...replies)
  expect(conversation.shownSteps.at(-1)).toBe(TOPICS_STEP)
  expect(conversation.topics).toEqual(topics)
})

test('the same reply again changes nothing', () => {
  expect(converse('Yes', 'Yes', [0, 'Yes'])).toEqual(converse('Yes', 'Yes'))
})

test('the causes, read a second time, still lead on to the topics', () => {
  const twice = ['Yes', 'Yes', 'Yes', 'Yes', 'Ok, thank you', CAUSES]
  expect(converse(...twice).chosen).toEqual(twice)
  expect(converse(...twice, 'Ok, thank you').shownSteps).toEqual([0, 1, 2, 3, 4, 5, 4, 5])
})

test('a changed reply takes back all that followed, so that it can be answered anew', () => {
  expect(converse('Yes', 'Yes', 'No', [0, 'No'], CARE_TEAM)).toMatchObject({
    shownSteps: [0, 5, 2],
    chosen: ['No', CARE_TEAM],
  })
})

test('another topic, in whichever row of topics, goes on from the first of them', () => {
  expect(converse('No', CARE_TEAM, 'No').shownSteps).toEqual([0, 5, 2, 5])
  expect(converse('No', CARE_TEAM, 'No', NOT_TODAY)).toMatchObject({
    shownSteps: [0, 5, 6],
    chosen: ['No', NOT_TODAY],
  })
})
