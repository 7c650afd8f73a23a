/*
 * Holds the programmes as fixed data and turns them into the shapes that the app receives. Code
 * that needs a particular programme takes it by key from programmes, while lookups by id or code
 * search allProgrammes. A programme goes out as an offer before consent and as a project
 * afterwards. Both lookups give out the same objects, which the invitations rely on to recognise a
 * programme.
 */
import type { UserProject } from '@/accounts/user/types'
import type { Instant } from '@/core/time/instants'
import type { Territory } from '@/i18n/territories'
import { USER_PROJECT_STATUS } from '@/programmes/types'
import type { ProgramData } from '@/programmes/types'

/**
 * The programId and the code must each differ between programmes, since a search stops at the
 * first match.
 */
export type Programme = {
  programId: string
  name: string
  code: string
  country: Territory
  weeks?: number
  picture: 'path.jpg' | 'plant.jpg' | 'sunrise.jpg'
  consentMessage: string
  articleIds: string[]
  prioritySymptoms: string[]
}

/**
 * The purpose alone differs between texts. The lines stand at the margin because a template string
 * keeps its indentation, which Markdown could take for a code block.
 */
const consentTo = (purpose: string) => `## What this is about

${purpose}

## What is shared

- The symptoms and feelings that you log
- Your answers to the programme’s questionnaires
- Your date of birth, your sex and your diagnosis

## Who sees it

Your care team and the people who run the programme. What they publish never shows who you are.

## It is your choice

Your care stays the same whether you take part or not. You can **withdraw at any time**, without giving a reason.

## If you feel unwell

Nobody watches your logs day and night. If something worries you, call your care team as you would otherwise.`

/**
 * With satisfies the entries are checked, yet the compiler still knows the keys, so a misspelt
 * programmes.livingWell doesn't compile.
 */
export const programmes = {
  wellbeing: {
    programId: 'project-wellbeing',
    name: 'Wellbeing Study',
    code: 'WELLNESS',
    country: 'UK_IRE',
    picture: 'sunrise.jpg',
    consentMessage: consentTo('We would like to learn how people feel between their treatments.'),
    articleIds: ['5', '10', '2', '6', '7'],
    prioritySymptoms: ['NAUSEA', 'FATIGUE'],
  },
  steadySteps: {
    programId: 'project-steady-steps',
    name: 'Steady Steps',
    code: 'STEADY12',
    country: 'UK_IRE',
    weeks: 12,
    picture: 'path.jpg',
    consentMessage: consentTo('We would like to learn whether gentle movement eases tiredness.'),
    articleIds: ['4', '10', '19', '1'],
    prioritySymptoms: ['FATIGUE', 'HEADACHE'],
  },
  livingWell: {
    programId: '12',
    name: 'Living well',
    code: 'WELCOME1',
    country: 'US',
    weeks: 26,
    picture: 'plant.jpg',
    consentMessage: 'Your care team would like to follow how you feel.',
    articleIds: [],
    prioritySymptoms: [],
  },
} satisfies Record<string, Programme>

export const allProgrammes: Programme[] = Object.values(programmes)

/**
 * Without an id, or with an unknown one, the result is undefined, and callers have to handle that.
 */
export const findProgramme = (id?: string) =>
  allProgrammes.find(({ programId }) => programId === id)

/**
 * Picks its fields one by one so that the code stays out of the answer.
 */
export const offerOf = ({ programId, name, consentMessage, country }: Programme): ProgramData => ({
  programId,
  name,
  consentMessage,
  country,
})

/**
 * The programId becomes the projectId, by which findProgramme finds the programme again. The weeks
 * become the period: 12 for Steady Steps, undefined for the Wellbeing Study.
 */
export const membershipOf = (programme: Programme, dateConsentGiven: Instant): UserProject => ({
  projectId: programme.programId,
  name: programme.name,
  status: USER_PROJECT_STATUS.CONSENTED,
  consentGiven: true,
  dateConsentGiven,
  projectPeriod: programme.weeks,
  consentMessage: programme.consentMessage,
  disclaimer: '*This programme does not replace the advice of your care team.*',
})
