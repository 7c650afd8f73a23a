import { anArticle } from '@/content/articles/readers'
import { GENERAL_IN_DOUBT_MESSAGE } from '@/core/errors/messages'
import { listOf, only, or, orEmpty, record, text, word } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { PROGRAM_INVITE_CODE } from './types'
import type { InviteCodeStatus, ProgramData, ProjectArticles } from './types'

type CodeCheck = { status: InviteCodeStatus; programData?: ProgramData }

export const aProgramme = record<ProgramData>(
  { programId: word, name: orEmpty(text) },
  { consentMessage: text, country: text, code: text },
)

export const someArticles = record<ProjectArticles>({
  project: record({ projectId: word }),
  articles: or(listOf(anArticle), []),
})

const aCodeCheck = only(
  record<CodeCheck>({ status: text }, { programData: aProgramme }),
  ({ status, programData }) => status !== PROGRAM_INVITE_CODE.VALID || !!programData,
)

export const checkOnboardingCodeRequest = defineRequest<{ inviteCode: string }, CodeCheck>(
  'CHECK_ONBOARDING_CODE_REQUEST',
  ({ inviteCode }) => ({
    method: 'post',
    url: api`api/v1/auth/onboarding-code/check`,
    data: { code: inviteCode },
  }),
  // Each attempt counts, so nothing can be pressed while the backend looks the code up.
  {
    reads: aCodeCheck,
    isWaitedFor: true,
    failureTexts: { 400: 'shownByScreen', 429: 'shownByScreen' },
  },
)

type CodeRenewal = { email: string; currentInviteCode: string }

export const newInviteCodeRequest = defineRequest<CodeRenewal, object>(
  'NEW_INVITE_CODE_REQUEST',
  ({ email, currentInviteCode }) => ({
    method: 'post',
    url: api`api/v1/auth/onboarding-code/request`,
    data: { email, code: currentInviteCode },
  }),
)

type ConsentAnswer = { programId?: string; consentGiven: boolean; inviteCode?: string }

export const consentToProgramRequest = defineRequest<ConsentAnswer, object>(
  'CONSENT_TO_PROGRAM_REQUEST',
  ({ programId, consentGiven, inviteCode }) => ({
    method: 'post',
    url: api`api/v1/auth/manage-consent`,
    data: { consentGiven, projectId: programId, code: inviteCode },
  }),
  // An invitation can be answered once: a second press would be told that it is not valid.
  { isWaitedFor: true, textInDoubt: GENERAL_IN_DOUBT_MESSAGE },
)

export const getPendingProgramRequest = defineRequest<void, ProgramData[]>(
  'GET_PENDING_PROGRAM_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/unconsented-projects` }),
  { reads: listOf(aProgramme) },
)

export const getUserProjectsArticlesRequest = defineRequest<void, ProjectArticles[]>(
  'GET_USER_PROJECTS_ARTICLES_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/feed/projects` }),
  { reads: listOf(someArticles) },
)
