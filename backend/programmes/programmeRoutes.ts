import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { checkOnboardingCodeRequest } from '@/programmes/requests'
import { Refusal } from '@backend/core/refusal'

const MAX_ATTEMPTS = 5

/** The invitations to a research programme, by their codes. */
export const inviteCodes = {
  valid: 'WELCOME1',
  expired: 'OLDCODE1',
  expiredInvite: 'TOOLATE1',
}

const programData = {
  programId: '12',
  name: 'Living well',
  consentMessage: 'Your care team would like to follow how you feel.',
  country: 'US',
} as const

export function addProgrammeRoutes(server: FastifyInstance) {
  let attempts = 0

  server.post<{ Body: { code: string } }>(
    '/api/v1/auth/onboarding-code/check',
    async ({ body }) => {
      const { valid, expired, expiredInvite } = inviteCodes
      if (body.code === valid) {
        attempts = 0
        return { status: 'codeValid', programData } satisfies AnswerTo<
          typeof checkOnboardingCodeRequest
        >
      }
      if (body.code === expired) throw new Refusal(400, { status: 'codeExpired' })
      if (body.code === expiredInvite) {
        throw new Refusal(400, { status: 'inviteExpired', programName: programData.name })
      }
      attempts += 1
      throw new Refusal(attempts < MAX_ATTEMPTS ? 400 : 429, { status: 'codeInvalid' })
    },
  )

  server.post('/api/v1/auth/onboarding-code/request', async () => ({ ok: true }))
}
