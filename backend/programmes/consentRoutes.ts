/*
 * Takes an account from an invitation to a programme through to its articles. The control route
 * adds a programme to the account's invitations, manage-consent removes it and calls join or
 * decline, and the feed then pairs the consented projects on the record with their articles. The
 * set of invitations compares programmes by identity, so a programme has to come from
 * findProgramme to be recognised.
 */
import type { FastifyInstance } from 'fastify'

import type { UserProject } from '@/accounts/user/types'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { toInstant } from '@/core/time/instants'
import type {
  getPendingProgramRequest,
  getUserProjectsArticlesRequest,
} from '@/programmes/requests'
import { USER_PROJECT_STATUS } from '@/programmes/types'
import { articlesFor } from '@backend/articles/library'
import { accountData } from '@backend/core/accountData'
import { Refusal } from '@backend/core/refusal'
import type { OfAccount } from '@backend/core/routeTypes'
import { namedAccount, now, todayOf } from '@backend/core/state'
import type { Account, State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { questionnairesOf } from '@backend/questionnaires/store'
import { favouritesOf } from '@backend/tracking/favouriteRoutes'
import { findProgramme, membershipOf, offerOf } from './programmes'
import type { Programme } from './programmes'

type Consent = { Body: { consentGiven: boolean; projectId?: string; code?: string } }
type Invitation = OfAccount & { Body: { programId: string } }

/** The programmes that wait for the account's answer, the oldest invitation first. */
const invitationsOf = accountData({ empty: () => new Set<Programme>() })

/**
 * Takes out an entry with the same id before adding the new one at the end, so a programme appears
 * once on the record. Someone who declined and later joins with the code changes from declined to
 * consented; a record without projects starts a new list.
 */
function keepProject({ record }: Account, project: UserProject) {
  const others = record.projects?.filter(({ projectId }) => projectId !== project.projectId) ?? []
  record.projects = [...others, project]
}

/** A new member is asked to watch the programme's symptoms, and for a first questionnaire. */
function join(state: State, account: Account, programme: Programme) {
  const { programId, name, prioritySymptoms } = programme
  // A second yes changes nothing; otherwise it would renew the consent date and add another first
  // questionnaire. An entry from an earlier no has consentGiven false and doesn't stop the join.
  if (account.record.projects?.some((one) => one.projectId === programId && one.consentGiven))
    return
  keepProject(account, membershipOf(programme, toInstant(now(state))))
  const favourites = favouritesOf(state, account)
  // The Set drops repeats and keeps the existing order: FATIGUE joined with NAUSEA and FATIGUE
  // gives FATIGUE, NAUSEA.
  favourites.priorities = [...new Set([...favourites.priorities, ...prioritySymptoms])]
  const today = todayOf(state, account)
  // Pushed into the list that the questionnaire routes read. The id joins programme and day, as in
  // questionnaire-project-wellbeing-2026-10-23, where the day is the account's own.
  questionnairesOf(state, account).events.push({
    projectUuid: programId,
    projectName: name,
    questionnaireUserEventId: `questionnaire-${programId}-${today}`,
    questionnaireType: 'EQ5D',
    date: `${today}T00:00:00.000Z`,
    responseWindow: 7,
  })
}

const decline = (account: Account, { programId, name }: Programme) =>
  keepProject(account, {
    projectId: programId,
    name,
    status: USER_PROJECT_STATUS.CONSENT_DECLINED,
    consentGiven: false,
  })

export function addConsentRoutes(server: FastifyInstance, state: State) {
  server.get('/api/v1/current/unconsented-projects', async (request) => {
    const invitations = invitationsOf(state, accountOf(state, request))
    return [...invitations].map(offerOf) satisfies AnswerTo<typeof getPendingProgramRequest>
  })

  server.post<Consent>('/api/v1/auth/manage-consent', async (request) => {
    const account = accountOf(state, request)
    const { consentGiven, projectId, code } = request.body
    const programme = findProgramme(projectId)
    const invitations = invitationsOf(state, account)
    // Either an invitation or the programme's code is enough, so a user with the code can join
    // uninvited. An unknown projectId gets the same refusal as a wrong code.
    if (!programme || !(invitations.has(programme) || code === programme.code)) {
      throw new Refusal(400, { msg: 'This invitation is not valid' })
    }
    // A yes and a no both use up the invitation.
    invitations.delete(programme)
    if (consentGiven) join(state, account, programme)
    else decline(account, programme)
    return { ok: true }
  })

  server.get('/api/v1/current/feed/projects', async (request) => {
    const { projects = [] } = accountOf(state, request).record
    const library = articlesFor(state, request)
    // Starting from the programme's ids keeps its own order, such as 5, 10, 2, 6, 7. An id that
    // the library lacks adds nothing, and a project without a programme gets an empty list.
    const articlesOf = ({ projectId }: UserProject) =>
      (findProgramme(projectId)?.articleIds ?? []).flatMap((id) =>
        library.filter(({ articleId }) => articleId === id),
      )
    return projects
      .filter(({ consentGiven }) => consentGiven)
      .map((project) => ({ project, articles: articlesOf(project) })) satisfies AnswerTo<
      typeof getUserProjectsArticlesRequest
    >
  })

  server.post<Invitation>('/control/invitations/:email', async ({ params, body }) => {
    invitationsOf(state, namedAccount(state, params)).add(findProgramme(body.programId)!)
    return { ok: true }
  })
}
