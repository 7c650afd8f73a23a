import { createSelector } from '@reduxjs/toolkit'

import type { Article } from '@/content/articles/types'
import { PROGRAM_INVITE_CODE } from './types'
import type { ProgramData, ProjectArticles, WithProgrammes } from './types'

const TOP_ARTICLES = 3
const NO_ARTICLES: Article[] = []

export const getCurrentInviteCode = ({ programmes }: WithProgrammes) => programmes.currentInviteCode
export const getProgramConsentRequired = ({ programmes }: WithProgrammes) =>
  programmes.programConsentRequired
export const getOnboardingCodeResponse = ({ programmes }: WithProgrammes) =>
  programmes.onboardingCodeResponse
export const getNewCodeProgress = ({ programmes }: WithProgrammes) => programmes.newCode
export const getPendingConsentPrograms = ({ programmes }: WithProgrammes) =>
  programmes.pendingConsentPrograms
export const getCurrentProjectId = ({ programmes }: WithProgrammes) => programmes.currentProjectId
export const getUserProjectsArticles = ({ programmes }: WithProgrammes) =>
  programmes.projectsArticles
const getUserProjects = ({ programmes }: WithProgrammes) => programmes.projects

const isProgramme = (data?: Partial<ProgramData>): data is ProgramData => !!data?.programId

/** The programme of the last code, if that was valid. */
export function getCheckedProgram(state: WithProgrammes) {
  const { codeStatus, programData } = getOnboardingCodeResponse(state)
  return codeStatus === PROGRAM_INVITE_CODE.VALID && isProgramme(programData) && programData
}

/** Whether a valid code was entered before the sign-in, and its consent is still to be asked for. */
export const getIsProgramInvitePending = (state: WithProgrammes) =>
  getProgramConsentRequired(state) && !!getCheckedProgram(state)

/** The invitation to answer next: that of the code just entered, else the oldest. */
export function getMostRelevantPendingProgram(state: WithProgrammes) {
  const [first] = getPendingConsentPrograms(state)
  return getCheckedProgram(state) || first
}

export const getCurrentProject = (state: WithProgrammes) =>
  getUserProjects(state).find(({ projectId }) => projectId === getCurrentProjectId(state))

export const articlesOf = (entries: ProjectArticles[], projectId: string | null) =>
  entries.find(({ project }) => project?.projectId === projectId)?.articles ?? NO_ARTICLES

export const getCurrentProjectsArticles = (state: WithProgrammes) =>
  articlesOf(getUserProjectsArticles(state), getCurrentProjectId(state))

export const getTopCurrentProjectsArticles = createSelector(
  [getCurrentProjectsArticles],
  (articles) => articles.slice(0, TOP_ARTICLES),
)
