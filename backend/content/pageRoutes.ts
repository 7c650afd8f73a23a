import type { FastifyInstance } from 'fastify'

import type { getContentRequest } from '@/content/pages/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { Refusal } from '@backend/core/refusal'

const paragraph =
  'This is the text of the local stand-in. The service that people use has the real one, which its editors keep up to date.'

const page = (header: string) => ({ header, body: Array(6).fill(paragraph).join('\n\n') })

const pages: Record<string, { header: string; body: string }> = {
  eula: page('End User License Agreement'),
  'privacy-policy': page('Privacy policy'),
  'terms-conditions': page('Terms and conditions'),
}

/** The pages of text that the backend's editors keep. */
export function addPageRoutes(server: FastifyInstance) {
  server.get<{ Params: { link: string } }>(
    '/api/v1/content/:link',
    async ({ params: { link } }) => {
      if (!pages[link]) throw new Refusal(404, { msg: 'There is no such page' })
      return { contentId: link, slug: link, ...pages[link] } satisfies AnswerTo<
        typeof getContentRequest
      >
    },
  )
}
