/*
 * Checks an onboarding code and answers with the programme's offer or with a refusal that tells
 * why. The count of wrong codes belongs to one call of addProgrammeRoutes, so all requests to that
 * server share it.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { checkOnboardingCodeRequest } from '@/programmes/requests'
import { Refusal } from '@backend/core/refusal'
import { allProgrammes, offerOf, programmes } from './programmes'

const MAX_ATTEMPTS = 5

/** The invitations to a research programme, by their codes. */
export const inviteCodes = {
  valid: programmes.livingWell.code,
  expired: 'OLDCODE1',
  expiredInvite: 'TOOLATE1',
}

export function addProgrammeRoutes(server: FastifyInstance) {
  let attempts = 0

  server.post<{ Body: { code: string } }>(
    '/api/v1/auth/onboarding-code/check',
    async ({ body }) => {
      const { expired, expiredInvite } = inviteCodes
      const programme = allProgrammes.find(({ code }) => code === body.code)
      if (programme) {
        attempts = 0
        return { status: 'codeValid', programData: offerOf(programme) } satisfies AnswerTo<
          typeof checkOnboardingCodeRequest
        >
      }
      // The two expired codes are dealt with before the count goes up, so they aren't counted as
      // wrong ones.
      if (body.code === expired) throw new Refusal(400, { status: 'codeExpired' })
      if (body.code === expiredInvite) {
        throw new Refusal(400, { status: 'inviteExpired', programName: programmes.livingWell.name })
      }
      // Wrong codes one to four get 400, the fifth and later ones 429, until a programme's code
      // sets the count back to 0.
      attempts += 1
      throw new Refusal(attempts < MAX_ATTEMPTS ? 400 : 429, { status: 'codeInvalid' })
    },
  )

  server.post('/api/v1/auth/onboarding-code/request', async () => ({ ok: true }))
}
